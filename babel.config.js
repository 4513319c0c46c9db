// The React Compiler works only where a file asks for it with 'use memo': compiled everywhere, it froze
// values that screens read from the store while drawing.
const options = { 'react-compiler': { compilationMode: 'annotation' } };

/** Metro splits the browser's code at import(); Jest, which can't, loads it like any other unit. */
const importAsRequire = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type === 'Import') path.replaceWith(load({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', options]],
    env: { test: { plugins: [importAsRequire] } },
    overrides: [
      {
        // Lists of re-exports: whoever takes one thing from them loads that one only.
        test: (file) =>
          /(src[\\/]widgets[\\/](kit|featureKit|utilities)\.ts|src[\\/]localization[\\/]dictionaries[\\/]\w+\.ts|react-native-web[\\/]dist[\\/]index\.js)$/.test(
            file,
          ),
        presets: [
          ['babel-preset-expo', { ...options, disableImportExportTransform: false, lazyImports: () => true }],
        ],
      },
    ],
  };
};
