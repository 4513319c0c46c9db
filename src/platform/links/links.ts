import { Linking } from 'react-native';

import type { OnLink, OpenLink, ReadLaunchLink } from './contract';
import { ownLinks } from './ownLinks';
import { openableLink, refusedLink } from './scheme';

export const openLink: OpenLink = async (url) => {
  const link = openableLink(url);
  if (!link) throw refusedLink();
  if (link.scheme === ownLinks.scheme) ownLinks.follow(link.address);
  // Not asked first whether it can: iPhones say no for each app that the build doesn't name.
  else await Linking.openURL(link.address);
};

export const readLaunchLink: ReadLaunchLink = async () => {
  return (await Linking.getInitialURL()) ?? null;
};

export const onLink: OnLink = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  const stop = ownLinks.listen(listener);
  return () => {
    subscription.remove();
    stop();
  };
};
