import type { ExpoConfig } from 'expo/config';

import { readBuildSettings } from './scripts/build-settings.ts';

const settings = readBuildSettings(process.env);

const config: ExpoConfig = {
  name: 'Quorel',
  slug: 'quorel',
  version: '1.0.0',
  scheme: 'quorel',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  extra: settings,
  web: { bundler: 'metro', output: 'single' },
  ios: { bundleIdentifier: 'app.quorel.client', supportsTablet: false },
  android: { package: 'app.quorel.client' },
};

export default config;
