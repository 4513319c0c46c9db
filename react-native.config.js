// Its Android half does nothing and needs a build system of long ago.
module.exports = {
  dependencies: { 'react-native-is-screen-captured-ios': { platforms: { android: null } } },
};
