const { getDefaultConfig } = require('expo/metro-config');
const { refuseUnsafeRelease, settingsVersion } = require('./config/environment.cjs');
const deferStreams = require('./config/deferStreams.cjs');
const defineOnDemand = require('./config/defineOnDemand.cjs');
const replaceLoader = require('./config/replaceLoader.cjs');

// With live bindings, each default and namespace import runs its module at once, and copies React's namespace into
// every file.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

const config = getDefaultConfig(__dirname);
config.cacheVersion += settingsVersion;

// The fonts of the browser build.
config.resolver.assetExts.push('woff2');

// Modules are required where they are first used, so that a screen's code runs when the screen opens.
config.transformer.getTransformOptions = async (_entries, build) => {
  refuseUnsafeRelease(build);
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

config.transformer.minifierPath = require.resolve('./config/minify.cjs');

/** Unused modules, by the package that imports them and the name in its import. */
const UNUSED_PARTS = {
  // Messages in fifty languages, where the app writes its own, and schemas of other formats.
  zod: ['../locales/index.js', './compile.js', './from-json-schema.js', '../core/json-schema-processors.js'],
  // Hashes for signatures. The app only encrypts.
  'micro-rsa-dsa-dh': ['@noble/hashes/legacy.js', '@noble/hashes/sha2.js', '@noble/hashes/sha3.js'],
  // A browser's requests, and a reader for streams of JSON.
  'react-native-blob-util': ['./polyfill', './json-stream'],
};

/** Lets customers press single lines of a drawing. The app's own buttons stand around their drawings. */
const TOUCHES = /\/(SvgTouchableMixin|extractResponder)$/;

const isUnused = (name, from) =>
  Object.entries(UNUSED_PARTS).some(
    ([owner, parts]) => parts.includes(name) && from.includes(`/node_modules/${owner}/`),
  );

/** Whether the GraphQL client asks for GraphQL's functions that walk through a document. */
const isWalk = (name, from) =>
  /\/graphql\/language\/(visitor|printer)\.mjs$/.test(name) && from.includes('/node_modules/@apollo/client/');

config.resolver.resolveRequest = (context, name, platform) => {
  if (TOUCHES.test(name) && context.originModulePath.includes('/node_modules/react-native-svg/')) {
    return { type: 'sourceFile', filePath: require.resolve('./config/unusedTouches.js') };
  }
  if (isUnused(name, context.originModulePath)) return { type: 'empty' };
  if (isWalk(name, context.originModulePath)) {
    return { type: 'sourceFile', filePath: require.resolve('./config/documentWalks.js') };
  }
  if (name === '@react-native/normalize-colors' && !context.originModulePath.endsWith('plainColours.js')) {
    return { type: 'sourceFile', filePath: require.resolve('./config/plainColours.js') };
  }
  // Otherwise the app gets them twice: once for those who import them, and once for those who require them.
  const isESMImport = context.isESMImport || ['react-hook-form', 'tslib'].includes(name);
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};

// Phone bundles have a loader of their own, and define a module when it is first required.
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform === 'web' || dev) return serialize(entry, preModules, graph, options);
  const result = await serialize(entry, deferStreams(await replaceLoader(preModules)), graph, options);
  if (typeof result === 'string') return defineOnDemand(result);
  if (result.code) return { ...result, code: defineOnDemand(result.code) };
  for (const file of result.artifacts) if (file.type === 'js') file.source = defineOnDemand(file.source);
  return result;
};

module.exports = config;
