module.exports = function (api) {
  api.cache(true);
  // Not in tests: the imports would lead to ES modules, which Node can't run there.
  const packageImports = process.env.NODE_ENV === 'test' ? [] : ['./config/packageImports.cjs'];
  return {
    presets: ['babel-preset-expo'],
    plugins: ['./config/directImports.cjs', ...packageImports, './config/lazyReexports.cjs'],
    // Jest runs CommonJS, so `import()` becomes `require()`.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
