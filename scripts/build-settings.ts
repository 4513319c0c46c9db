import { resolve, sep } from 'node:path';

/**
 * The settings that a build carries. Each comes from the environment variable of the same name; an
 * empty one switches its service off. Without API addresses the browser build talks to the origin
 * that served it, which is how the local service delivers the client.
 */
const addressKeys = [
  'MAIN_API_URL',
  'MAIN_API_ID_URL',
  'WEB_SOCKET_API_URL',
  'QUOREL_MEMBER_URL',
  'QUOREL_WEB_URL',
  'QUOREL_HELP_URL',
  /** Where the service keeps pictures for its clients. */
  'QUOREL_STATIC_URL',
  /** The help pages on introducing friends, on a site that isn't the service's. */
  'INVITATION_HELP_URL',
  /** The form in which members suggest a tag, likewise. */
  'APPEAL_TAG_FORM_URL',
] as const;

const textKeys = [
  'WEB_SOCKET_ROOM_PREFIX',
  'AGORA_APP_ID',
  'ADJUST_KEY',
  'ADJUST_EVENTS',
  'APPLOVEMAX_SDK_KEY',
  'APPLOVEMAX_UNIT_ID_ANDROID',
  'APPLOVEMAX_UNIT_ID_IOS',
  'BUGSNAG_API_KEY',
  'CODE_BUNDLE_ID',
  'DETOX',
  'KARTE_APP_KEY',
  'STORYBOOK',
] as const;

const defaults = {
  // What the service's purchase page calls the packs of points.
  PRODUCT_ID_POINTS_30: 'point_30',
  PRODUCT_ID_POINTS_50: 'point_50',
  PRODUCT_ID_POINTS_100: 'point_100',
  /** Members whose number begins so may record the screen: they work for the service. */
  RECORDING_PHONE_PREFIX: '060',
  /** Opens the app of that name. */
  INSTAGRAM_URL: 'instagram://app',
} as const;

export type BuildSettings = Record<
  (typeof addressKeys)[number] | (typeof textKeys)[number] | keyof typeof defaults,
  string
>;

export function readBuildSettings(env: Record<string, string | undefined>): BuildSettings {
  const settings = { ...defaults } as BuildSettings;
  for (const key of Object.keys(defaults) as (keyof typeof defaults)[]) {
    if (env[key]) settings[key] = env[key];
  }
  for (const key of textKeys) settings[key] = env[key] ?? '';
  for (const key of addressKeys) settings[key] = readAddress(env, key);
  return settings;
}

/** Two more that only the phones' native projects need: the client itself carries neither. */
export const readNativeSettings = (env: Record<string, string | undefined>) => ({
  /**
   * Where newer versions of the client's own code are to be had. Without it, only the stores bring them. Each manifest
   * there needs the configuration as `extra.expoClient`: a client that runs an update finds these settings nowhere else.
   *
   * Whoever publishes an update needs the settings that the build had, all except CODE_BUNDLE_ID. Without QUOREL_WEB_URL,
   * for instance, or on Android GOOGLE_SERVICES_FILE, it gets another fingerprint, and no phone takes it. Others, such as
   * MAIN_API_URL, aren't part of that: phones would take the update and miss them.
   */
  UPDATES_URL: readAddress(env, 'UPDATES_URL'),
  /** The file google-services.json of the Firebase project: without it, no pushes reach Android. */
  GOOGLE_SERVICES_FILE: readLastingPath(env, 'GOOGLE_SERVICES_FILE'),
});

/** Firebase's own guide puts its file where it would be deleted. */
function readLastingPath(env: Record<string, string | undefined>, key: string): string | undefined {
  const path = env[key] || undefined;
  if (path && resolve(path).startsWith(resolve('android') + sep)) {
    throw new Error(
      `The build setting ${key} is "${path}", but the folder android/ is generated anew and loses what was put there. Keep the file elsewhere.`,
    );
  }
  return path;
}

function readAddress(env: Record<string, string | undefined>, key: string): string {
  const value = env[key] ?? '';
  if (value !== '' && !/^https?:\/\/[^/\s]+(\/[^\s]*)?$/.test(value)) {
    throw new Error(
      `The build setting ${key} is "${value}", which is no web address. Give it one such as https://host/path, or leave it out.`,
    );
  }
  return value.replace(/\/+$/, '');
}
