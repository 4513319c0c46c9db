/** What the store for Android grants to few kinds of clients, or not without a film of its use. */
const heldBack = [
  'FOREGROUND_SERVICE_MEDIA_PROJECTION',
  'MANAGE_EXTERNAL_STORAGE',
  'QUERY_ALL_PACKAGES',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
];

interface Permissions {
  /** Whatever is asked for on every new phone: a highest version is that of an old one. */
  asked: string[];
  /** What no library may add. */
  refused: string[];
}

export function permissionsIn(manifest: string): Permissions {
  const found: Permissions = { asked: [], refused: [] };
  for (const [entry, name = ''] of manifest.matchAll(
    /<uses-permission\b[^>]*"android\.permission\.(\w+)"[^>]*>/g,
  )) {
    if (entry.includes('tools:node="remove"')) found.refused.push(name);
    else if (!entry.includes('maxSdkVersion')) found.asked.push(name);
  }
  return found;
}

/** What a manifest asks for although the store holds it back and the client doesn't refuse it. */
export const permissionFaults = (manifest: string, refused: readonly string[] = []): string[] =>
  permissionsIn(manifest)
    .asked.filter((name) => heldBack.includes(name) && !refused.includes(name))
    .map((name) => `asks for ${name}, which the store holds back`);
