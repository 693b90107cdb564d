const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { refuseUnsafeRelease, settingsVersion } = require('./config/environment.cjs');
const defineOnDemand = require('./config/defineOnDemand.cjs');

// With live bindings, each default and namespace import runs its module at once, and copies React's namespace into
// every file.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

// Also gives a bundle and its source map the same id, by which the crash reporter finds the map.
const config = getSentryExpoConfig(__dirname, {
  includeWebReplay: false,
  includeWebFeedback: false,
  injectReleaseForWeb: false,
  optionsFile: false,
});
config.cacheVersion += settingsVersion;

// The fonts of the browser build.
config.resolver.assetExts.push('woff2');

// Modules are required where they are first used, so that a screen's code runs when the screen opens.
config.transformer.getTransformOptions = async (_entries, build) => {
  refuseUnsafeRelease(build);
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  // Zod brings its messages in fifty languages. The app writes its own.
  if (name === '../locales/index.js' && context.originModulePath.includes('/node_modules/zod/')) {
    return { type: 'empty' };
  }
  // Some packages require the form library, and others import it. Otherwise the app would get both of its builds.
  const isESMImport = context.isESMImport || name === 'react-hook-form';
  return resolveRequest({ ...context, isESMImport }, name, platform);
};

// Phone bundles define a module when it is first required.
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  const result = await serialize(entry, preModules, graph, options);
  if (platform === 'web' || dev) return result;
  if (result.code) return { ...result, code: defineOnDemand(result.code) };
  for (const file of result.artifacts) if (file.type === 'js') file.source = defineOnDemand(file.source);
  return result;
};

module.exports = config;
