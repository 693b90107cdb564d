module.exports = function (api) {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: ['./config/directImports.cjs', './config/lazyReexports.cjs'],
    // Jest runs without modules of its own, so that what loads later has to be required there.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
