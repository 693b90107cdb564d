/*
 * Computes the colours of buttons for each colour, variant and state. `colorSchemes` holds the
 * solid look, which is the base for the other variants. `meetingSchemes` lists what changes when a
 * variant, a colour and, in some entries, `inverted` come together. An entry must therefore reset
 * whatever it doesn't want from the base, including values inside states such as `:disabled`.
 */
import { capitalise } from '../capitalise';
import type { ColorToken } from '../kit/styleProps';

type ButtonColor = 'cyan' | 'red' | 'green' | 'grey' | 'gold';

/**
 * `light('red', 500)` gives `$red500`. The type keeps the exact token instead of a plain string,
 * and `Step` limits which steps can be asked for.
 */
const light = <Step extends 50 | 100 | 300 | 400 | 500 | 600 | 700 | 900>(color: ButtonColor, step: Step) =>
  `$${color}${step}` as const;
/**
 * `dark('grey', 50)` gives `$darkGrey50`. The dark steps are a different set from the light ones.
 */
const dark = <Step extends 50 | 600 | 700 | 800 | 900>(color: ButtonColor, step: Step) =>
  `$dark${capitalise(color)}${step}` as const;

/** The label, the icon and the spinner are always of one colour. */
const foreground = (color: ColorToken) => ({ _text: { color }, _icon: { color }, _spinner: { color } });

/**
 * The `:disabled` states repeat this, because the solid base sets a fill there that would
 * otherwise come through.
 */
const transparent = { bg: 'transparent' } as const;

/** The style of solid buttons. The other variants keep everything that they don't set themselves. */
export const colourScheme = (color: ButtonColor) => {
  // Cyan is one step lighter than the rest and has a dark label: `$cyan400` with `$cyan1000`, and
  // `$cyan500` when pressed. Red gets `$red500` with `$white`, and `$red600` when pressed.
  const isCyan = color === 'cyan';
  const fill = light(color, isCyan ? 400 : 500);
  return {
    bg: fill,
    borderColor: fill,
    ...foreground(isCyan ? '$cyan1000' : '$white'),
    ':active': { bg: light(color, isCyan ? 500 : 600) },
    ':disabled': { bg: light(color, 100), ...foreground(light(color, 300)) },
    _dark: {
      bg: dark(color, 700),
      borderColor: dark(color, 700),
      ...foreground(dark(color, 50)),
      ':active': { bg: dark(color, 800) },
      ':disabled': { bg: '$darkGrey175', ...foreground('$darkGrey400') },
    },
  } as const;
};

/**
 * For red this gives a `$red500` border, a `$red900` label and a `$red50` fill when pressed. Grey
 * takes `$grey100` for the pressed fill, and cyan has its own pressed fill and label in dark mode.
 */
export const outlineScheme = (color: ButtonColor) => {
  const isCyan = color === 'cyan';
  return {
    variant: 'outline',
    colorScheme: color,
    value: {
      ...transparent,
      borderColor: light(color, isCyan ? 400 : 500),
      ...foreground(isCyan ? '$cyan1000' : light(color, 900)),
      ':active': { bg: light(color, color === 'grey' ? 100 : 50) },
      ':disabled': { ...transparent, borderColor: light(color, 300), ...foreground(light(color, 300)) },
      _dark: {
        ...transparent,
        borderColor: dark(color, 700),
        ...foreground(dark(color, 900)),
        ':active': {
          bg: isCyan ? '$darkCyan75' : dark(color, 50),
          borderColor: dark(color, 800),
          ...foreground(isCyan ? '$darkCyan1000' : dark(color, 900)),
        },
        ':disabled': { ...transparent, borderColor: '$darkGrey175', ...foreground('$darkGrey400') },
      },
    },
  } as const;
};

export const ghostScheme = (color: ButtonColor) => {
  // Red and cyan labels are one step lighter than the others: `$red600`, but `$gold700`.
  const label = light(color, color === 'red' || color === 'cyan' ? 600 : 700);
  return {
    variant: 'ghost',
    colorScheme: color,
    value: {
      ...transparent,
      ...foreground(label),
      ':active': { bg: '$grey100' },
      ':disabled': { ...transparent, ...foreground(light(color, 300)) },
      _dark: {
        ...transparent,
        ...foreground(dark(color, 600)),
        ':active': { bg: '$darkGrey175' },
        ':disabled': { ...transparent, ...foreground('$darkGrey400') },
      },
    },
  } as const;
};

// Inverted buttons stand on dark or strong surfaces. In dark mode they look like the others.

export const invertedOutlineScheme = (color: ButtonColor) =>
  ({
    inverted: true,
    colorScheme: color,
    variant: 'outline',
    value: {
      borderColor: light(color, 400),
      ...foreground(light(color, 100)),
      ':active': {
        bg: light(color, 900),
        borderColor: light(color, color === 'cyan' ? 400 : 500),
        ...foreground(light(color, 100)),
      },
      ':disabled': { borderColor: light(color, 600), ...foreground(light(color, 600)) },
    },
  }) as const;

/**
 * Only the disabled look differs from the plain solid one, with the two steps swapped: red has a
 * `$red300` fill with a `$red100` label, where the plain button has `$red100` with `$red300`.
 */
export const invertedSolidScheme = (color: ButtonColor) =>
  ({
    inverted: true,
    colorScheme: color,
    variant: 'solid',
    value: { ':disabled': { bg: light(color, 300), ...foreground(light(color, 100)) } },
  }) as const;

/**
 * The resting background isn't set here, since an inverted ghost button also matches the plain
 * ghost entry, which makes it transparent.
 */
export const invertedGhostScheme = (color: ButtonColor) =>
  ({
    inverted: true,
    colorScheme: color,
    variant: 'ghost',
    value: {
      ...foreground(light(color, 400)),
      ':active': { bg: '$grey900', ...foreground(light(color, 400)) },
      ':disabled': { ...transparent, ...foreground(light(color, 600)) },
    },
  }) as const;

export const colorSchemes = {
  cyan: colourScheme('cyan'),
  red: colourScheme('red'),
  green: colourScheme('green'),
  grey: colourScheme('grey'),
  gold: colourScheme('gold'),
};

const colors = ['cyan', 'red', 'green', 'grey', 'gold'] as const;

/**
 * An inverted red outline button matches two entries, the plain outline one and the inverted one
 * after it. Grey and gold have no inverted solid entry, so they keep the plain solid look when
 * inverted.
 */
export const meetingSchemes = [
  ...colors.map(outlineScheme),
  ...colors.map(ghostScheme),
  ...colors.map(invertedOutlineScheme),
  ...(['cyan', 'green', 'red'] as const).map(invertedSolidScheme),
  ...colors.map(invertedGhostScheme),
];
