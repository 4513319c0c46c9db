/** How long a lost connection is given before the code is asked for again. */
const retryMs = 1000;

/** Code that the client can't do without: fetched for as long as it takes. */
export async function untilLoaded<Unit>(unit: () => Promise<Unit>): Promise<Unit> {
  try {
    return await unit();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, retryMs));
    return untilLoaded(unit);
  }
}
