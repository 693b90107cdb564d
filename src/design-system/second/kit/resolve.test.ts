/*
 * Checks how a theme, a caller's props and a state become one style. The first tests use small
 * inputs to fix the token scales, the order of precedence and the cache. One test then walks
 * through `componentsConfig` in search of unknown tokens, and the last group pins colours and
 * sizes of real components. States are bits joined with `|`, as in `DARK | pressed`.
 */
import { buttonTheme } from '../button/buttonTheme';
import { checkboxIndicatorTheme } from '../choice/checkboxThemes';
import { radioIndicatorTheme } from '../choice/radioThemes';
import { componentsConfig } from '../config';
import { badgeTheme } from '../components/Badge';
import { boxTheme } from '../components/Box';
import { textTheme } from '../components/Text';
import { listItemTheme } from '../list/listThemes';
import { lookOf } from '../testing';
import { tokens } from '../tokens';
import { createStyleTheme, DARK, states } from './styleTheme';

const { colors } = tokens;
const { ':hover': hovered, ':active': pressed, ':checked': checked, ':disabled': disabled } = states;

// The same `$2` is 8 as a margin and 2 as a border width. `$px` has to come out as the number 1.
// The height scale has no `$sm`, so that value resolves to undefined, which is also how the token
// check below finds unknown names.
test('a token takes its value from the scale of the property', () => {
  const props = {
    w: '$full',
    h: '$sm',
    mt: '$2',
    mb: '$px',
    borderBottomWidth: '$2',
    rounded: '$xl',
    px: '$0.5',
  };
  expect(
    lookOf(boxTheme, { ...props, fontFamily: '$body', opacity: '$50', bgColor: '$white' }).style,
  ).toEqual({
    width: '100%',
    height: undefined,
    marginTop: 8,
    marginBottom: 1,
    borderBottomWidth: 2,
    borderRadius: 12,
    paddingHorizontal: 2,
    fontFamily: 'Work Sans',
    opacity: 0.5,
    backgroundColor: '#ffffff',
  });
  // The box theme doesn't define `hardShadow`; the resolver offers the shadows to every theme.
  expect(lookOf(boxTheme, { hardShadow: '5' }).style).toMatchObject({
    shadowColor: '#242424',
    shadowRadius: 8,
  });
});

describe('of two values for one property', () => {
  // Every record sets the same property to a different colour, so the colour that comes out tells
  // which record won.
  const theme = createStyleTheme({
    color: '$grey100',
    ':active': { color: '$grey200' },
    _dark: { color: '$darkGrey100', ':active': { color: '$darkGrey200' } },
    variants: {
      tone: { soft: { color: '$cyan100' }, loud: { color: '$cyan200', ':disabled': { color: '$red100' } } },
      big: { true: { color: '$cyan300' } },
    },
    compoundVariants: [{ tone: 'loud', big: true, value: { color: '$cyan400' } }],
    defaultProps: { tone: 'soft' },
  });

  // Layers are sorted by rank, and those of equal rank keep their order in the theme. With `big`
  // and a press, the base, `soft` and `big` have rank 0, while the base's `:active` record has the
  // rank of that state, so `grey200` comes last and wins. The caller's props start at 64. In the
  // last case, the undefined `tone` falls back to `soft` and the undefined `color` is skipped,
  // which leaves `cyan100`.
  test.each([
    ['the default variant outranks the base', {}, 0, 'cyan100'],
    ['the later variant outranks the earlier one', { big: true }, 0, 'cyan300'],
    ['variants that meet outrank single ones', { tone: 'loud', big: true }, 0, 'cyan400'],
    ['variants that meet only in part do nothing', { tone: 'soft', big: true }, 0, 'cyan300'],
    ['a state outranks a later variant', { big: true }, pressed, 'grey200'],
    ['disabled outranks pressed', { tone: 'loud' }, pressed | disabled, 'red100'],
    ['dark mode outranks states', {}, DARK | disabled, 'darkGrey100'],
    ['a state of dark mode outranks dark mode', {}, DARK | pressed, 'darkGrey200'],
    ['the caller outranks all', { color: '$gold50' }, DARK | pressed, 'gold50'],
    [
      'the caller has the last word in dark mode',
      { color: '$gold50', _dark: { color: '$red50' } },
      DARK,
      'red50',
    ],
    ['a value left undefined changes nothing', { color: undefined, tone: undefined }, 0, 'cyan100'],
  ] as const)('%s', (_, props, state, colour) => {
    expect(lookOf(theme, props, state).style.color).toBe(colors[colour]);
  });
});

test('equal props share one resolved style', () => {
  // The objects differ at each call but their content doesn't. The cache key is built from names
  // and values, with nested records written as JSON, so `toBe` must find the very same result. The
  // state is part of the key too.
  const first = lookOf(textTheme, { size: 'sm', _dark: { color: '$red50' } });
  expect(lookOf(textTheme, { size: 'sm', _dark: { color: '$red50' } })).toBe(first);
  expect(lookOf(textTheme, { size: 'sm', _dark: { color: '$red100' } })).not.toBe(first);
  expect(lookOf(textTheme, { size: 'sm', _dark: { color: '$red50' } }, DARK)).not.toBe(first);
});

test('sizes that change all the time do not fill the memory', () => {
  // Each width makes a new key. The cache is emptied once it holds 500 entries and then fills
  // again, so 2000 widths never take it above 500.
  for (let width = 0; width < 2000; width++) lookOf(boxTheme, { width });
  expect(boxTheme.resolved.size).toBeLessThanOrEqual(500);
});

test('all styles of the kit use existing tokens', () => {
  const unknown = Object.entries(componentsConfig).flatMap(([name, theme]) => {
    const variants = 'variants' in theme ? Object.entries(theme.variants ?? {}) : [];
    const choices = variants.flatMap(([variant, values]) =>
      Object.keys(values).map((value) => ({ [variant]: value })),
    );
    // The empty choice covers the defaults. The others set one variant at a time, so compound
    // variants are reached only where the remaining choices come from the defaults.
    return [{}, ...choices].flatMap((choice) =>
      [0, pressed, disabled, DARK, DARK | pressed, DARK | disabled].flatMap((state) => {
        // Some entries may be plain styles without a cache, so an empty one is supplied. A theme's
        // own `resolved` comes later in the spread and replaces it.
        const { style, parts } = lookOf({ resolved: new Map(), ...theme }, choice, state);
        // Parts still hold names such as `$cyan300`, so they go through the box theme to have
        // their tokens looked up as well.
        const looks = [style, ...Object.values(parts).map((part) => lookOf(boxTheme, part).style)];
        return looks.flatMap((look) =>
          Object.values(look).includes(undefined) ? [[name, choice, state]] : [],
        );
      }),
    );
  });
  // Comparing with an empty list, instead of counting, makes a failure print the component, the
  // variant and the state concerned.
  expect(unknown).toEqual([]);
});

describe('styles of the kit', () => {
  const button = (props: object, state = 0) => {
    const { style, parts } = lookOf(buttonTheme, { ...props }, state);
    // The ground and the border are resolved, but the label is still a style prop of a part. That
    // is why the labels in the table below keep their `$` and the other two columns have none.
    return [style.backgroundColor, style.borderColor, parts['_text']?.color];
  };

  // A state changes only what its records name: pressing the cyan button moves the ground from
  // `cyan400` to `cyan500`, while the border stays at `cyan400`.
  test.each([
    ['cyan', {}, 0, ['cyan400', 'cyan400', '$cyan1000']],
    ['cyan, pressed', {}, pressed, ['cyan500', 'cyan400', '$cyan1000']],
    ['cyan, disabled', {}, disabled, ['cyan100', 'cyan400', '$cyan300']],
    ['cyan, dark', {}, DARK, ['darkCyan700', 'darkCyan700', '$darkCyan50']],
    ['cyan, dark, disabled', {}, DARK | disabled, ['darkGrey175', 'darkCyan700', '$darkGrey400']],
    ['red', { colorScheme: 'red' }, pressed, ['red600', 'red500', '$white']],
    [
      'outline, grey, pressed',
      { variant: 'outline', colorScheme: 'grey' },
      pressed,
      ['grey100', 'grey500', '$grey900'],
    ],
    [
      'outline, gold, pressed',
      { variant: 'outline', colorScheme: 'gold' },
      pressed,
      ['gold50', 'gold500', '$gold900'],
    ],
    [
      'outline, dark, pressed',
      { variant: 'outline' },
      DARK | pressed,
      ['darkCyan75', 'darkCyan800', '$darkCyan1000'],
    ],
    [
      'ghost, green, pressed',
      { variant: 'ghost', colorScheme: 'green' },
      pressed,
      ['grey100', 'green500', '$green700'],
    ],
    [
      'inverted outline, red, pressed',
      { inverted: true, variant: 'outline', colorScheme: 'red' },
      pressed,
      ['red900', 'red500', '$red100'],
    ],
    ['inverted, disabled', { inverted: true }, disabled, ['cyan300', 'cyan400', '$cyan100']],
    [
      'inverted, gold, disabled',
      { inverted: true, colorScheme: 'gold' },
      disabled,
      ['gold100', 'gold500', '$gold300'],
    ],
  ])('button: %s', (_, props, state, [ground, border, label]) => {
    expect(button(props, state)).toEqual([
      colors[ground as keyof typeof colors],
      colors[border as keyof typeof colors],
      label,
    ]);
  });

  test.each([
    ['small', 4, 32],
    ['medium', 12, 48],
    ['large', 16, 56],
  ])('%s outline buttons are as high as solid ones', (size, paddingVertical, minHeight) => {
    // The solid style isn't resolved here. The table holds fixed numbers, so a change of the
    // button's sizes has to be made there too.
    expect(lookOf(buttonTheme, { variant: 'outline', size }).style).toMatchObject({
      paddingVertical,
      minHeight,
    });
  });

  test('a badge looks the same in dark mode, strong or not', () => {
    const strong = lookOf(badgeTheme, { colorScheme: 'gold', strong: true }, DARK);
    expect(strong.style.backgroundColor).toBe(colors.darkGold700);
    // The whole look is compared, parts included, and not just the ground.
    expect(strong).toMatchObject({ ...lookOf(badgeTheme, { colorScheme: 'gold' }, DARK) });
    expect(lookOf(badgeTheme, { colorScheme: 'gold', strong: true }).style.backgroundColor).toBe(
      colors.gold300,
    );
  });

  // Where states meet, the stronger one decides: disabled with hover keeps the grey border, and a
  // box that is ticked and disabled is filled with grey instead of cyan.
  test.each([
    [checked | pressed, 'cyan500', 'cyan500'],
    [pressed, 'grey500', 'transparent'],
    [disabled | hovered, 'grey400', 'transparent'],
    [disabled | checked | hovered, 'grey150', 'grey150'],
    [DARK | disabled | checked, 'darkGrey700', 'darkGrey700'],
  ])('checkbox in state %i', (state, border, ground) => {
    const { borderColor, backgroundColor } = lookOf(checkboxIndicatorTheme, {}, state).style;
    // 'transparent' is no token of the palette, so the name itself is the expected value.
    expect([borderColor, backgroundColor]).toEqual([
      colors[border as keyof typeof colors],
      colors[ground as keyof typeof colors] ?? ground,
    ]);
  });

  test('a ring shows that it is hovered, unless it is disabled', () => {
    const ring = (state: number) => lookOf(radioIndicatorTheme, {}, state).style.borderColor;
    // The last case shows that disabled also outranks checked, in dark mode as well.
    expect([ring(hovered), ring(hovered | disabled), ring(DARK | checked | disabled)]).toEqual([
      colors.cyan500,
      colors.grey400,
      colors.darkGrey400,
    ]);
  });

  test('a row that can be pressed has a cyan arrow until it is disabled', () => {
    const row = (state: number) => lookOf(listItemTheme, { divider: true, showPressed: true }, state);
    const dark = row(DARK | pressed);
    expect(dark.style).toMatchObject({
      backgroundColor: colors.darkGrey150,
      borderColor: colors.darkGrey200,
    });
    // `toEqual` allows no other style prop on the arrow, and the colour is still a token, since
    // the part hasn't been resolved yet.
    expect(dark.parts['_trailingIcon']).toEqual({ color: '$darkCyan700' });
    expect(row(disabled).parts['_trailingIcon']).toEqual({ color: '$grey400' });
  });
});
