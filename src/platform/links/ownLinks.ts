/** Links of the client's own scheme. No system need be asked to bring them back here. */
const listeners = new Set<(url: string) => void>();

export const ownLinks = {
  scheme: 'quorel',
  follow: (url: string) => listeners.forEach((listener) => listener(url)),
  listen(listener: (url: string) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
