/*
 * Checks `useStyles` through a component that records what the hook returns: variants, styles with
 * arguments, widths and caching. The tests share one `sheet`, so its cache carries over from one
 * to the next.
 */
import { act, render } from '@testing-library/react';
import { SecondGenerationProvider } from './SecondGenerationProvider';
import { createStyleSheet, useStyles } from './styleSheet';

/**
 * Called on each run of the sheet's function, which makes a cache hit visible as a missing call.
 */
const build = jest.fn();

const sheet = createStyleSheet((theme) => {
  build(theme.colorMode);
  return {
    row: {
      padding: theme.space[4],
      width: { xs: 100, md: 200 },
      variants: {
        type: { warning: { padding: 1 }, info: { padding: 2 } },
        isWide: { true: { margin: 3 } },
      },
    },
    card: (isSelected: boolean) => ({ borderWidth: isSelected ? 2 : 1 }),
  };
});

/**
 * Returns the live array, with one entry per render. Renders after the return still add to it,
 * which the test of the widths relies on.
 */
function stylesFor(selection?: Parameters<typeof useStyles<ReturnType<(typeof sheet)['build']>>>[1]) {
  const seen: ReturnType<typeof useStyles<ReturnType<(typeof sheet)['build']>>>[] = [];
  const Reader = () => {
    seen.push(useStyles(sheet, selection));
    return null;
  };
  render(<Reader />, { wrapper: SecondGenerationProvider });
  return seen;
}

// A choice without a matching table changes nothing: `isWide: false` has no entry, so the padding
// stays at 16.
test.each([
  [undefined, { padding: 16 }],
  [{ type: 'warning' }, { padding: 1 }],
  [
    { type: 'info', isWide: true },
    { padding: 2, margin: 3 },
  ],
  [{ type: undefined, isWide: false }, { padding: 16 }],
] as const)('variants %j', (selection, expected) => {
  expect(stylesFor(selection)[0]!.styles.row).toMatchObject(expected);
});

test('a style may be a function with arguments', () => {
  const { card } = stylesFor()[0]!.styles;
  expect([card(true), card(false)]).toEqual([{ borderWidth: 2 }, { borderWidth: 1 }]);
});

test('a value may differ with the width of the screen', () => {
  const setWidth = (value: number) => {
    Object.defineProperty(document.documentElement, 'clientWidth', { value, configurable: true });
    act(() => window.dispatchEvent(new Event('resize')));
  };
  // 767 is the last width below `md` and 768 the first in it. 900 lies in the same range and
  // causes no further render, hence two entries and not three.
  setWidth(767);
  const seen = stylesFor();
  setWidth(768);
  setWidth(900);
  expect(seen.map(({ styles }) => (styles.row as { width: number }).width)).toEqual([100, 200]);
});

test('a sheet is built once for a mode and a choice of variants', () => {
  stylesFor({ type: 'info' });
  // Clears the recorded calls but not the cache of the sheet, so the next two renders must both be
  // served from it. `toBe` asks for the very same object, not just an equal one.
  build.mockClear();
  const [first] = stylesFor({ type: 'info' });
  expect(stylesFor({ type: 'info' })[0]!.styles).toBe(first!.styles);
  expect(build).not.toHaveBeenCalled();
});
