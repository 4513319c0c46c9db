/** The address that a push of the marketing service leads to; others have none. */
export function hasUrlInRemoteNotification(data: Readonly<Record<string, unknown>>): string | undefined {
  if (typeof data.krt_attributes !== 'string') return undefined;
  try {
    const { url } = JSON.parse(data.krt_attributes) as { url?: unknown };
    return typeof url === 'string' && url !== '' ? url : undefined;
  } catch {
    return undefined;
  }
}
