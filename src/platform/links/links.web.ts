import type { OnLink, OpenLink, ReadLaunchLink } from './contract';
import { ownLinks } from './ownLinks';
import { openableLink, refusedLink } from './scheme';

export const openLink: OpenLink = async (url) => {
  const link = openableLink(url);
  if (!link) throw refusedLink();
  if (link.scheme === ownLinks.scheme) ownLinks.follow(link.address);
  else if (link.scheme === 'http' || link.scheme === 'https') window.open(link.address, '_blank', 'noopener');
  // Mail, telephone and other apps take the link; the page stays.
  else window.location.assign(link.address);
};

/** A page opened with `?link=quorel%3A%2F%2F…` starts as if that link had started the client. */
export const readLaunchLink: ReadLaunchLink = async () => {
  const link = openableLink(new URLSearchParams(window.location.search).get('link') ?? '');
  return link?.scheme === ownLinks.scheme ? link.address : null;
};

export const onLink: OnLink = ownLinks.listen;
