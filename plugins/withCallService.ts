import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const permissions = [
  // Headsets, which calls use once the member allows it.
  'BLUETOOTH_CONNECT',
  'FOREGROUND_SERVICE_MICROPHONE',
  'WAKE_LOCK',
];

/** As the library that brings the service calls it; Android merges the two. */
const service = {
  'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
  'android:foregroundServiceType': 'microphone',
  // Whoever closes the client has ended the call, as on iPhones.
  'android:stopWithTask': 'true',
} as const;

/** Lets members be heard on Android while the phone is locked or shows another app: `platform/keepRunning`. */
export const withCallService: ConfigPlugin = (config) =>
  withAndroidManifest(AndroidConfig.Permissions.withPermissions(config, permissions), (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const others = (application.service ?? []).filter(
      ({ $ }) => $['android:name'] !== service['android:name'],
    );
    application.service = [...others, { $: service }];
    return mod;
  });
