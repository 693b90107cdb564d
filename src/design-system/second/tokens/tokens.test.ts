import * as app from '@/design-system/tokens';
import { contrastOf } from '../testing';
import { darkTheme, lightTheme } from '../theme';
import { tokens, useToken } from '.';
import { colors as kit } from './kitColors';

/** The colour families in which the contrast to white doesn't grow with each step. */
function unevenFamilies(colors: Record<string, string>, direction: 1 | -1) {
  const names = Object.keys(colors).filter((name) => /\d$/.test(name));
  const familyOf = (name: string) => name.replace(/\d+$/, '');
  const stepOf = (name: string) => Number(/\d+$/.exec(name));
  return [...new Set(names.map(familyOf))].filter((family) => {
    const steps = names.filter((name) => familyOf(name) === family).toSorted((a, b) => stepOf(a) - stepOf(b));
    const distances = steps.map((name) => direction * contrastOf(colors[name]!, '#ffffff'));
    return distances.some((distance, index) => index > 0 && distance <= distances[index - 1]!);
  });
}

test.each([
  ['app', app.colors, app.colorsDark],
  ['style sheet', lightTheme.colors, darkTheme.colors],
])('%s colours darken step by step, and lighten in dark mode', (_, light, dark) => {
  expect(unevenFamilies(light, 1)).toEqual([]);
  expect(unevenFamilies(dark, -1)).toEqual([]);
});

test('the same name has its own value in each table', () => {
  expect([kit.purple500, lightTheme.colors.purple500]).toEqual(['#af4dd5', '#9d38f0']);
  expect([kit.darkGrey75, kit.grey1000]).toEqual(['#121212', '#121212']);
  expect([lightTheme.colors.grey1000, darkTheme.colors.grey1000]).toEqual(['#121212', '#fafafa']);
  expect(Object.keys(kit)).toHaveLength(199);
  for (const name of [
    'red800',
    'gold800',
    'green800',
    'darkRed200',
    'darkGold75',
    'darkGold200',
    'darkGreen200',
  ])
    expect(kit).not.toHaveProperty(name);
});

test('a token is found by the name that screens use', () => {
  expect([useToken('space', '40'), useToken('space', '2/3'), useToken('radii', 'full')]).toEqual([
    160,
    '66.666%',
    9999,
  ]);
  expect(Object.keys(tokens.space)).toHaveLength(46);
});
