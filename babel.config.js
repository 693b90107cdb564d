module.exports = function (api) {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: ['./config/directImports.cjs', './config/lazyReexports.cjs'],
    // Jest runs CommonJS, so `import()` becomes `require()`.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
