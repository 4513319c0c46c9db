const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const resolve = config.resolver.resolveRequest;

/** zod brings its messages in fifty languages, which no member ever reads: a quarter of the client's code. */
const isZodMessages = (from, name) => name === '../locales/index.js' && from.includes('/zod/v4/');

config.resolver.resolveRequest = (context, name, platform) => {
  if (isZodMessages(context.originModulePath, name)) return { type: 'empty' };
  return (resolve ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
