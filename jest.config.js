/**
 * Three projects, one for each place where the client runs. What every platform shares is tested as
 * iOS only; the platform layer also as Android, since each of its variants has a native module of its own.
 */
const packagesToCompile = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  '@shopify',
  'expo',
  'react-redux',
  '@expo',
  '@bugsnag',
  'standard-navigation',
  'styled-components',
  'test-renderer',
].join('|');

const shared = {
  rootDir: __dirname,
  roots: ['<rootDir>/src'],
  transformIgnorePatterns: [
    `/node_modules/(?!(${packagesToCompile}))`,
    '/node_modules/@react-native/babel-preset/',
  ],
  clearMocks: true,
  setupFilesAfterEnv: ['<rootDir>/src/testing/secondTry.ts'],
};

/** What follows a finger or the keyboard has a native half; the browser's project runs the real libraries. */
const moduleNameMapper = {
  '^react-native-(gesture-handler|reanimated|worklets|keyboard-controller)$':
    '<rootDir>/src/testing/stillGestures.tsx',
};

module.exports = {
  // The first test of a file also waits for the screens that it opens to be compiled.
  testTimeout: 20_000,
  projects: [
    {
      ...shared,
      preset: 'jest-expo/ios',
      displayName: 'ios',
      moduleNameMapper,
      testMatch: ['**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['\\.(web|android)\\.test\\.tsx?$'],
    },
    {
      ...shared,
      preset: 'jest-expo/android',
      displayName: 'android',
      moduleNameMapper,
      testMatch: ['**/platform/**/*.test.ts?(x)', '**/*.android.test.ts?(x)'],
      testPathIgnorePatterns: ['\\.(web|ios)\\.test\\.tsx?$'],
    },
    {
      ...shared,
      preset: 'jest-expo/web',
      displayName: 'web',
      setupFiles: ['<rootDir>/src/testing/browser.ts'],
      setupFilesAfterEnv: [...shared.setupFilesAfterEnv, '<rootDir>/src/testing/texts.ts'],
      testMatch: ['**/*.web.test.ts?(x)'],
    },
  ],
};
