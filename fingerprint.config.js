/**
 * What an update over the air has to share with the client that it reaches. Expo's own choice, without what an update
 * brings along or native code never sees: the settings for the client's code, of which one is new with each update, and
 * sources whose values the configuration already holds.
 *
 * @type {import('expo/fingerprint').Config}
 */
module.exports = {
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
