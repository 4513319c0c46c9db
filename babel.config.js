// The React Compiler works only where a file asks for it with 'use memo': compiled everywhere, it froze
// values that screens read from the store while drawing.
const options = { 'react-compiler': { compilationMode: 'annotation' } };

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', options]],
    overrides: [
      {
        // Lists of re-exports: whoever takes one thing from them loads that one only.
        test: (file) => /src[\\/]widgets[\\/](kit|featureKit|utilities)\.ts$/.test(file),
        presets: [
          ['babel-preset-expo', { ...options, disableImportExportTransform: false, lazyImports: () => true }],
        ],
      },
    ],
  };
};
