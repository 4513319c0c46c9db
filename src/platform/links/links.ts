import { Linking } from 'react-native';

import type { CanOpenLink, OnLink, OpenLink, TakeLaunchLink } from './contract';
import { openableLink, refusedLink } from './scheme';

export const openLink: OpenLink = async (url) => {
  const link = openableLink(url);
  if (!link) throw refusedLink();
  await Linking.openURL(link.address);
};

export const canOpenLink: CanOpenLink = async (url) => {
  const link = openableLink(url);
  return link !== undefined && Linking.canOpenURL(link.address);
};

let launchLinkTaken = false;

export const takeLaunchLink: TakeLaunchLink = async () => {
  if (launchLinkTaken) return null;
  launchLinkTaken = true;
  return (await Linking.getInitialURL()) ?? null;
};

export const onLink: OnLink = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
