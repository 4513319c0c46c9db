const { existsSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** zod brings its messages in fifty languages, which no member ever reads: a quarter of the client's code. */
const isZodMessages = (from, name) => name === '../locales/index.js' && from.includes('/zod/v4/');

/** The catalogue takes the client's place; neither is ever part of the other's bundle. */
const standIn = (name) => (process.env.STORYBOOK && name === './app/Root' ? './catalogue/Root' : name);

/**
 * In browsers, what lies under another screen keeps its measure and its place, and pictures come late where the line was cut.
 */
const kit = `${__dirname}/src/components`;
const hasKit = existsSync(kit); // The empty app that the client is measured against has none.
function inBrowsers(from, name) {
  if (!hasKit) return undefined;
  if (from.includes('/flash-list/') && name.endsWith('/measureLayout')) return `${kit}/List/measureSeen`;
  if (!from.includes('/react-native-web/')) return undefined;
  if (name === './ScrollViewBase') return `${kit}/List/reportSeen`;
  if (name.endsWith('/modules/ImageLoader')) return `${kit}/Image/patientLoader`;
  return undefined;
}

config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  if (isZodMessages(from, name)) return { type: 'empty' };
  const wanted = (platform === 'web' && inBrowsers(from, name)) || standIn(name);
  return context.resolveRequest(context, wanted, platform);
};

// A unit runs when it is first used, not when the client starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
