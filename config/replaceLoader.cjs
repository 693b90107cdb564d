const { transform } = require('esbuild');
const loader = require('./phoneLoader.cjs');

/**
 * Puts the app's own loader in the place of Metro's. Metro's keeps a record and a map entry for each module, which takes
 * 7 % of the time until the login page shows. Takes and returns the modules that run before the app.
 */
module.exports = async (preModules) => {
  const own = await transform(`(${loader})(globalThis);`, { minify: true, target: 'esnext' });
  let isReplaced = false;
  const replaced = preModules.map((module) => {
    if (!module.path.endsWith('/metro-require/require.js')) return module;
    isReplaced = true;
    const output = module.output.map((part) => {
      // As many lines as before, so that the source maps of the lines after it stay right.
      const code = own.code.trimEnd() + '\n'.repeat(part.data.lineCount - 1);
      return { ...part, data: { ...part.data, code, map: { ...part.data.map, mappings: '' } } };
    });
    return { ...module, output };
  });
  if (!isReplaced) throw new Error('Metro’s loader has a new name. See config/replaceLoader.cjs');
  return replaced;
};
