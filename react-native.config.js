// Their Android halves need build systems of long ago; one of them does nothing there anyway.
const notOnAndroid = { platforms: { android: null } };

module.exports = {
  dependencies: {
    'react-native-is-screen-captured-ios': notOnAndroid,
    '@react-native-karte/core': notOnAndroid,
    // iPhones let calls go on by themselves.
    'react-native-background-actions': { platforms: { ios: null } },
  },
};
