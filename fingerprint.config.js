/**
 * What an update over the air has to share with the client that it reaches. Expo's own choice, without what an update
 * brings along or native code never sees: the settings for the client's code, of which one is new with each update, and
 * sources whose values the configuration already holds. With what it overlooks: services that the native code starts
 * only in builds with their key, and that would bring the client down if an update expected them elsewhere.
 *
 * @type {import('expo/fingerprint').Config}
 */
module.exports = {
  extraSources: [
    {
      type: 'contents',
      id: 'nativeServices',
      contents: JSON.stringify(['BUGSNAG_API_KEY', 'KARTE_APP_KEY'].filter((key) => process.env[key])),
      reasons: ['nativeServices'],
    },
  ],
  sourceSkips: [
    'AutolinkingConfigPaths',
    'ExpoConfigExtraSection',
    'ExpoConfigRuntimeVersionIfString',
    'ExpoConfigVersions',
    'GitIgnore',
    'PackageJsonScriptsAll',
  ],
  ignorePaths: ['scripts/**/*', 'src/**/*'],
};
