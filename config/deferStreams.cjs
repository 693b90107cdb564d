/** The names of Expo's polyfill for streams. */
const NAMES = [
  'ReadableStream',
  'ReadableStreamDefaultController',
  'ReadableByteStreamController',
  'ReadableStreamBYOBRequest',
  'ReadableStreamDefaultReader',
  'ReadableStreamBYOBReader',
  'WritableStream',
  'WritableStreamDefaultController',
  'WritableStreamDefaultWriter',
  'ByteLengthQueuingStrategy',
  'CountQueuingStrategy',
  'TransformStream',
  'TransformStreamDefaultController',
];

// One line each, so that the source maps of the polyfill and of the lines after it stay right.
const BEFORE = [
  '(function (global, names) {',
  'function define(name, property) { property.configurable = true; Object.defineProperty(global, name, property); }',
  'function load() { names.forEach(function (name) { delete global[name]; }); ',
].join(' ');
const AFTER = [
  ' } names.forEach(function (name) { define(name, {',
  'get: function () { load(); return global[name]; },',
  'set: function (value) { define(name, { value: value, writable: true }); }',
  `}); }); })(globalThis, ${JSON.stringify(NAMES)});`,
].join(' ');

/**
 * Runs Expo's polyfill for streams when the app first uses one, which is with its first request. The first screen needs
 * none. Takes and returns Metro's modules that run before the app.
 */
module.exports = (preModules) =>
  preModules.map((module) => {
    if (!module.path.endsWith('/expo/virtual/streams.js')) return module;
    const output = module.output.map((part) => ({
      ...part,
      data: { ...part.data, code: BEFORE + part.data.code.trimEnd() + AFTER },
    }));
    return { ...module, output };
  });
