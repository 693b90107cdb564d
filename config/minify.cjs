const { transform } = require('esbuild');

/**
 * Each module marks itself as an ES module. An assignment takes less time and space than a call, and a start runs
 * hundreds of them. Blanks fill the place of the call, so that source maps stay right.
 */
const markByAssignment = (code) =>
  code.replaceAll(
    /\bObject\.defineProperty\(([\w$]+),\s*(['"])__esModule\2,\s*\{\s*value:\s*true\s*\}\);/g,
    (call, module) => {
      const mark = `${module}.__esModule=true;`;
      return mark + call.slice(mark.length).replaceAll(/[^\n]/g, ' ');
    },
  );

/** Minifies about as well as Metro's own minifier, in a fraction of the time. */
module.exports = async ({ code, map, filename }) => {
  const known = Buffer.from(JSON.stringify({ ...map, sources: [filename] })).toString('base64');
  const short = await transform(
    `${markByAssignment(code)}\n//# sourceMappingURL=data:application/json;base64,${known}`,
    {
      minify: true,
      charset: 'ascii',
      legalComments: 'none',
      target: 'esnext',
      sourcemap: 'external',
      sourcesContent: false,
    },
  );
  return { code: short.code.trimEnd(), map: JSON.parse(short.map) };
};
