module.exports = (api) => {
  api.cache(true);
  return {
    presets: [
      // The React Compiler works only where a file asks for it with 'use memo': compiled everywhere,
      // it froze values that screens read from the store while drawing.
      ['babel-preset-expo', { 'react-compiler': { compilationMode: 'annotation' } }],
    ],
  };
};
