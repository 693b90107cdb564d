/*
 * Measures the contrast between the label and the ground of buttons, badges and alerts, in light
 * and dark mode. `pale` resolves a theme, then its label, and returns a description of each mode
 * that falls short. The test joins these descriptions and compares them with a fixed list of
 * exceptions.
 */
import { alertTheme } from './alert/alertTheme';
import { buttonTheme } from './button/buttonTheme';
import { badgeTheme } from './components/Badge';
import { textTheme } from './components/Text';
import { DARK, states, type StyleTheme } from './kit/styleTheme';
import { contrastOf, lookOf } from './testing';

const PAGE = { light: '#ffffff', dark: '#121212' };
const colors = ['cyan', 'red', 'green', 'gold', 'grey'];

/** The modes in which a label has a contrast below 4.5 to 1. */
function pale(name: string, theme: StyleTheme, props: Record<string, unknown>, state = 0) {
  return (['light', 'dark'] as const).flatMap((mode) => {
    const dark = mode === 'dark' ? DARK : 0;
    const { style, parts } = lookOf(theme, props, state | dark);
    // A part holds style props, not a finished style, so the text theme has to resolve it. Only
    // the mode is passed on, since a press has already shaped the part.
    const label = lookOf(textTheme, parts['_text'], dark).style.color as string;
    const isFilled = style.backgroundColor && style.backgroundColor !== 'transparent';
    // Without a fill the page shows through, and an inverted component is measured on the dark
    // page in both modes.
    const ground = isFilled ? (style.backgroundColor as string) : PAGE[props.inverted ? 'dark' : mode];
    return contrastOf(label, ground) < 4.5 ? [`${mode} ${name} ${Object.values(props).join(' ')}`] : [];
  });
}

test('labels have enough contrast, except for those whose colours the palette fixes', () => {
  const buttons = colors.flatMap((colorScheme) =>
    ['solid', 'outline', 'ghost'].flatMap((variant) =>
      [false, true].flatMap((inverted) => [
        ...pale('button', buttonTheme, { colorScheme, variant, inverted }),
        ...pale('pressed button', buttonTheme, { colorScheme, variant, inverted }, states[':active']),
      ]),
    ),
  );
  const badges = colors.flatMap((colorScheme) =>
    [false, true].flatMap((strong) => pale('badge', badgeTheme, { colorScheme, strong })),
  );
  const alerts = colors.slice(0, 4).flatMap((colorScheme) => pale('alert', alertTheme, { colorScheme }));

  // The list must match exactly, so a label that gains enough contrast has to be taken out of it.
  expect([...buttons, ...badges, ...alerts]).toEqual([
    'light pressed button red ghost true',
    'light button gold solid false',
    'light button gold solid true',
    'light button grey solid false',
    'light button grey solid true',
  ]);
});
