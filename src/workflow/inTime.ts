/** The result of work that may hang, such as reading a device's storage: after `limitMs` it counts as failed. */
export async function inTime<T>(work: Promise<T>, limitMs = 8000): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No result within ${limitMs} ms`)), limitMs);
  });
  try {
    return await Promise.race([work, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}
