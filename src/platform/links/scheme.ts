const scripts = ['javascript', 'vbscript', 'data', 'blob', 'file', 'about', 'view-source', 'filesystem'];

/**
 * The address as it would be opened, or nothing where it has no scheme or one that runs a script or
 * reads the device. Spaces and control characters don't hide a scheme: browsers drop them, so do we.
 */
export function openableLink(url: string): { address: string; scheme: string } | undefined {
  // oxlint-disable-next-line no-control-regex -- exactly the characters that browsers drop
  const address = url.replace(/^[\u0000-\u0020]+|[\u0000-\u0020]+$|[\t\n\r]/g, '');
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase();
  return scheme && !scripts.includes(scheme) ? { address, scheme } : undefined;
}

export const refusedLink = () => new Error('This address can’t be opened');
