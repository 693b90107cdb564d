/*
 * Tests the colour reader and the module loader that are kept in `config`. Colours are compared
 * with React Native's own reader. For the loader, `load` turns short pieces of code into a bundle
 * and runs it in a context of its own, so the globals of one bundle don't reach the next.
 */
import { createContext, runInContext } from 'node:vm';
import { palette } from '@/design-system/first/palette';
import { colors, colorsDark } from '@/design-system/tokens';

type ReadColour = (colour: unknown) => number | null;

const readByReactNative = jest.requireActual<ReadColour>('@react-native/normalize-colors');
const readColour = jest.requireActual<ReadColour>('../config/plainColours');
const loader = jest.requireActual<(global: object) => void>('../config/phoneLoader.cjs');

test('Colours are read as React Native reads them', () => {
  const own = [palette, colors, colorsDark].flatMap((table) => Object.values(table));
  // Includes values that aren't colours. `toString` would be found by a careless lookup in a plain
  // object, which inherits it.
  const others = [
    'black',
    'white',
    'transparent',
    '#FFF',
    '#12345',
    'rgba(1, 2, 3, 0.5)',
    'toString',
    0xff,
    null,
  ];
  for (const colour of [...own, ...others])
    expect([colour, readColour(colour)]).toEqual([colour, readByReactNative(colour)]);
});

/** Loads the first of some modules as a phone's bundle does. Returns its exports, and the errors that end the app. */
function load(modules: readonly string[]) {
  const fatal: unknown[] = [];
  const world = createContext({
    ErrorUtils: { reportFatalError: (error: unknown) => void fatal.push(error) },
  });
  const parameters = 'global, require, importDefault, importAll, module, exports, ids';
  // A module's id is its place in the list, and `ids` maps each number to itself: `ids[1]` is the
  // second module.
  const cases = modules.map(
    (code, id) => `case ${id}: __d((${parameters}) => { ${code} }, ${id}, [0, 1, 2]); break;`,
  );
  const define = `(id) => { switch (id) { ${cases.join('\n')} } }`;
  // Inserts the loader as source text, so it can't use variables from outside its own function.
  const exports = runInContext(`(${loader})(globalThis); __registerSegment(0, ${define}); __r(0);`, world);
  return { exports, fatal };
}

test('A phone’s bundle loads its modules', () => {
  // The second module asks for the first while that is still running, so its copy has `early` but
  // not yet `late`.
  const circular = load([
    'exports.early = 1; exports.seen = require(ids[1]).seen; exports.late = 2;',
    'exports.seen = { ...require(ids[0]) };',
  ]);
  expect(circular.exports).toEqual({ early: 1, seen: { early: 1 }, late: 2 });

  // With `__esModule`, `importDefault` gives the `default` export, and otherwise the whole
  // exports. `importAll` adds these as `default` to a copy of the names.
  const kinds = load([
    'exports.all = [1, 2].map((at) => [importDefault(ids[at]), importAll(ids[at])]);',
    'exports.__esModule = true; exports.default = 1; exports.other = 2;',
    'module.exports = { other: 3 };',
  ]);
  expect(kinds.exports.all).toEqual([
    [1, { __esModule: true, default: 1, other: 2 }],
    [{ other: 3 }, { other: 3, default: { other: 3 } }],
  ]);
});

test('A module that fails to load fails each time, and ends the app with a report if nobody catches it', () => {
  // The second attempt still says run 1: the loader repeats the error without running the module
  // again.
  const caught = load([
    `exports.errors = [1, 1, 3].map((id) => { try { return require(id); } catch (error) { return error.message; } });`,
    `globalThis.runs = (globalThis.runs ?? 0) + 1; throw new Error('failed in run ' + runs);`,
  ]);
  expect(caught.exports.errors).toEqual([
    'failed in run 1',
    'failed in run 1',
    'Requiring unknown module "3"',
  ]);
  expect(caught.fatal).toEqual([]);

  // A lazy function runs when no module is loading. A missing package has the id null.
  const optional = load(['exports.open = () => { try { require(null); } catch { return "without it"; } };']);
  expect([optional.exports.open(), optional.fatal]).toEqual(['without it', []]);

  // Nothing catches this error, so it has to arrive at `ErrorUtils`.
  const fatal = load(['require(ids[1]);', `throw new Error('broken');`]);
  expect(fatal.fatal).toEqual([expect.objectContaining({ message: 'broken' })]);
});
