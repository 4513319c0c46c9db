import type { ExpoConfig } from 'expo/config';

import { permissionTextsIn } from './plugins/permissionTexts.ts';
import { withCrashReports } from './plugins/withCrashReports.ts';
import { withMarketing } from './plugins/withMarketing.ts';
import { withNotificationIcon } from './plugins/withNotificationIcon.ts';
import { readBuildSettings } from './scripts/build-settings.ts';
import { palette } from './src/theme/colors.ts';

const settings = readBuildSettings(process.env);
const website = settings.QUOREL_WEB_URL.startsWith('https://') ? new URL(settings.QUOREL_WEB_URL) : undefined;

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
    blockedPermissions: ['android.permission.WRITE_CONTACTS'],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive_icon_foreground.png',
      backgroundImage: './assets/app/adaptive_icon_background.png',
      monochromeImage: './assets/app/adaptive_icon_monochrome.png',
    },
    intentFilters: website && [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: website.host }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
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
    ['expo-media-library', { granularPermissions: ['photo', 'video'] }],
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

const withIcon = withNotificationIcon(config, { picture: './assets/app/quorelicon.png' });
const withReports = withCrashReports(withIcon, { apiKey: settings.BUGSNAG_API_KEY });
export default withMarketing(withReports, { appKey: settings.KARTE_APP_KEY });
