/*
 * Builds the look of an alert from one colour family and one drawing. A scheme colours the
 * container directly, and puts the colours of the inner parts under `_text` and `_icon`, with the
 * same steps again under `_dark`. Names by meaning, such as `error`, and names by colour, such as
 * `red`, share the same scheme objects, so a change to `red` changes both.
 */
import {
  InformationMediumContainedIcon,
  TickMediumContainedIcon,
  WarningMediumContainedIcon,
} from '../../icons';
import { capitalise } from '../capitalise';
import { createStyleTheme, type Drawing } from '../kit/styleTheme';

type Color = 'red' | 'cyan' | 'green' | 'gold';

/**
 * The minimum sizes equal the size itself, so that a long text in the same row can't squeeze the
 * square.
 */
export const square = (size: number) => ({ w: size, h: size, minWidth: size, minHeight: size });

const colours = (family: `$${Color}` | `$dark${Capitalize<Color>}`, as: Drawing) =>
  ({
    bg: `${family}50`,
    borderColor: `${family}500`,
    _text: { color: `${family}900` },
    _icon: { color: `${family}700`, as },
  }) as const;

/**
 * `colorScheme('red', icon)` gives a `$red50` background and `$red900` text, and `$darkRed50` and
 * `$darkRed900` in dark mode.
 */
const colorScheme = (color: Color, icon: Drawing) => ({
  ...colours(`$${color}`, icon),
  _dark: colours(`$dark${capitalise(color)}`, icon),
});

const red = colorScheme('red', WarningMediumContainedIcon);
const cyan = colorScheme('cyan', InformationMediumContainedIcon);
const green = colorScheme('green', TickMediumContainedIcon);
const gold = colorScheme('gold', WarningMediumContainedIcon);

export const alertTheme = createStyleTheme({
  flexDirection: 'row',
  alignItems: 'center',
  p: 12,
  borderRadius: 8,
  gap: 8,
  borderWidth: '$1',
  variants: {
    colorScheme: { error: red, info: cyan, success: green, warning: gold, red, cyan, green, gold },
  },
  defaultProps: { colorScheme: 'error' },
});

export const alertIconStyle = { alignSelf: 'flex-start', ...square(24) } as const;
/**
 * `flexShrink` lets a long text wrap within the row instead of pushing the close button out.
 */
export const alertTextStyle = { fontSize: 16, lineHeight: 24, flexShrink: 1 } as const;
