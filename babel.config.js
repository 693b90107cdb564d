module.exports = function (api) {
  api.cache(true);
  // Node can't run the files that it leads to.
  const packageImports = process.env.NODE_ENV === 'test' ? [] : ['./config/packageImports.cjs'];
  return {
    presets: ['babel-preset-expo'],
    plugins: ['./config/directImports.cjs', ...packageImports, './config/lazyReexports.cjs'],
    // Jest runs without modules of its own, so that what loads later has to be required there.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
