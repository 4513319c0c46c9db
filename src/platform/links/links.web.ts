import type { CanOpenLink, OnLink, OpenLink, TakeLaunchLink } from './contract';
import { openableLink, refusedLink } from './scheme';

const ownScheme = 'quorel';
const listeners = new Set<(url: string) => void>();

/** A browser can't open our own scheme, so such a link goes straight back to the client. */
export const openLink: OpenLink = async (url) => {
  const link = openableLink(url);
  if (!link) throw refusedLink();
  if (link.scheme === ownScheme) listeners.forEach((listener) => listener(link.address));
  else if (link.scheme === 'http' || link.scheme === 'https') window.open(link.address, '_blank', 'noopener');
  // Mail, telephone and other apps take the link; the page stays.
  else window.location.assign(link.address);
};

export const canOpenLink: CanOpenLink = async (url) =>
  ['http', 'https', 'mailto', 'tel', 'sms', ownScheme].includes(openableLink(url)?.scheme ?? '');

let launchLinkTaken = false;

/** A page opened with `?link=quorel%3A%2F%2F…` starts as if that link had started the client. */
export const takeLaunchLink: TakeLaunchLink = async () => {
  if (launchLinkTaken) return null;
  launchLinkTaken = true;
  const link = openableLink(new URLSearchParams(window.location.search).get('link') ?? '');
  return link?.scheme === ownScheme ? link.address : null;
};

export const onLink: OnLink = (listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
