import type { ExpoConfig } from 'expo/config';

import { permissionTextsIn } from './plugins/permissionTexts.ts';
import { withCallService } from './plugins/withCallService.ts';
import { withCrashReports } from './plugins/withCrashReports.ts';
import { withFewerPermissions } from './plugins/withFewerPermissions.ts';
import { withHiddenPreview } from './plugins/withHiddenPreview.ts';
import { withMarketing } from './plugins/withMarketing.ts';
import { withNotificationIcon } from './plugins/withNotificationIcon.ts';
import { withOldLibraries } from './plugins/withOldLibraries.ts';
import { readBuildSettings, readNativeSettings } from './scripts/build-settings.ts';
import { palette } from './src/theme/colors.ts';

const settings = readBuildSettings(process.env);
const { UPDATES_URL, GOOGLE_SERVICES_FILE } = readNativeSettings(process.env);
const website = settings.QUOREL_WEB_URL.startsWith('https://') ? new URL(settings.QUOREL_WEB_URL) : undefined;

/** Links from other apps that Android hands to the client. */
const linkFilters = [
  { data: [{ scheme: 'quorel' }] },
  ...(website ? [{ autoVerify: true, data: [{ scheme: 'https', host: website.host }] }] : []),
].map((filter) => ({ action: 'VIEW', category: ['BROWSABLE', 'DEFAULT'], ...filter }));

const config: ExpoConfig = {
  name: 'Quorel',
  slug: 'quorel',
  version: '1.0.0',
  scheme: 'quorel',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  icon: './assets/app/icon.png',
  extra: settings,
  locales: { ja: { ios: permissionTextsIn('ja') }, id: { ios: permissionTextsIn('id') } },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  // What two screens share comes with them, not with the first one.
  experiments: { chunking: { mode: 'granular' } },
  ...(UPDATES_URL && {
    // The client looks for them itself, at each start; the phone does after one that failed.
    updates: { url: UPDATES_URL, checkAutomatically: 'ON_ERROR_RECOVERY' },
    // No update meets native code that it wasn't made for: see fingerprint.config.js.
    runtimeVersion: { policy: 'fingerprint' },
  }),
  ios: {
    bundleIdentifier: 'app.quorel.client',
    supportsTablet: false,
    userInterfaceStyle: 'light',
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      // A call goes on while the member looks at another app.
      UIBackgroundModes: ['audio'],
      ...permissionTextsIn('en'),
    },
    // The phone hands addresses of the service's web site to the client.
    associatedDomains: website && [`applinks:${website.host}`],
  },
  android: {
    package: 'app.quorel.client',
    // What the client keeps about a member stays on the phone.
    allowBackup: false,
    googleServicesFile: GOOGLE_SERVICES_FILE,
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      // For sharing the screen, which calls don't do; the store wants to see a film of its use.
      'android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION',
    ],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive_icon_foreground.png',
      backgroundImage: './assets/app/adaptive_icon_background.png',
      monochromeImage: './assets/app/adaptive_icon_monochrome.png',
    },
    // The scheme once more: each launcher icon stands for an activity of its own, which gets these filters only.
    intentFilters: linkFilters,
  },
  plugins: [
    'expo-camera',
    [
      'expo-alternate-app-icons',
      // Under these names the client asks for them.
      ['Letter', 'Openedletter', 'Mail3', 'Memo', 'Box', 'Camera', 'Tarot', 'Music'].map((name) => {
        const picture = `./assets/app/${name.toLowerCase()}_icon.png`;
        const android = { foregroundImage: picture, backgroundColor: palette.quorelPurple };
        return { name, ios: picture, android };
      }),
    ],
    'expo-contacts',
    'expo-image-picker',
    // The client adds pictures and lets members pick some; only galleries may ask for all of them.
    ['expo-media-library', { granularPermissions: [] }],
    [
      'expo-notifications',
      {
        icon: './assets/app/quorelicon.png',
        color: palette.quorelPurple,
        // Pushes that name no channel come on the client's own, so that members find one switch for all.
        defaultChannel: 'expo_notifications_fallback_notification_channel',
      },
    ],
    'expo-secure-store',
    [
      'expo-splash-screen',
      { image: './assets/app/splash.png', imageWidth: 200, backgroundColor: palette.white },
    ],
    'expo-tracking-transparency',
  ],
};

/** What the native projects need beyond the plugins of their libraries. */
const ownPlugins: ((client: ExpoConfig) => ExpoConfig)[] = [
  (client) => withNotificationIcon(client, { picture: './assets/app/quorelicon.png' }),
  (client) => withCrashReports(client, { apiKey: settings.BUGSNAG_API_KEY }),
  (client) => withMarketing(client, { appKey: settings.KARTE_APP_KEY }),
  withCallService,
  withFewerPermissions,
  withHiddenPreview,
  withOldLibraries,
];

export default ownPlugins.reduce((client, addTo) => addTo(client), config);
