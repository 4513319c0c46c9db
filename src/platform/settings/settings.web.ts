import Constants from 'expo-constants';

import type { Settings } from './contract';

const built = (Constants.expoConfig?.extra ?? {}) as Settings;
const { origin } = window.location;

/** Without addresses of its own, the browser build talks to the service that delivered it. */
export const settings: Settings = {
  ...built,
  MAIN_API_URL: built.MAIN_API_URL || `${origin}/api`,
  MAIN_API_ID_URL: built.MAIN_API_ID_URL || `${origin}/id/api`,
  WEB_SOCKET_API_URL: built.WEB_SOCKET_API_URL || origin,
  QUOREL_MEMBER_URL: built.QUOREL_MEMBER_URL || origin,
  QUOREL_WEB_URL: built.QUOREL_WEB_URL || origin,
  QUOREL_STATIC_URL: built.QUOREL_STATIC_URL || origin,
  INVITATION_HELP_URL: built.INVITATION_HELP_URL || `${origin}/webpages/invitation`,
  INSTAGRAM_URL: 'https://www.instagram.com/',
};
