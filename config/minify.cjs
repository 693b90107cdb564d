const { transform } = require('esbuild');

/** Minifies about as well as Metro's own minifier, in a fraction of the time. */
module.exports = async ({ code, map, filename }) => {
  const known = Buffer.from(JSON.stringify({ ...map, sources: [filename] })).toString('base64');
  const short = await transform(`${code}\n//# sourceMappingURL=data:application/json;base64,${known}`, {
    minify: true,
    charset: 'ascii',
    legalComments: 'none',
    target: 'esnext',
    sourcemap: 'external',
    sourcesContent: false,
  });
  return { code: short.code.trimEnd(), map: JSON.parse(short.map) };
};
