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
    presets: [
      // The React Compiler works only where a file asks for it with 'use memo': compiled everywhere,
      // it froze values that screens read from the store while drawing.
      ['babel-preset-expo', { 'react-compiler': { compilationMode: 'annotation' } }],
    ],
    env: { test: { plugins: [importAsRequire] } },
  };
};
