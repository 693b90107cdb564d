/*
 * Holds the styles of the radio button, its group, its ring and its dot. `radioTheme` also sizes
 * the inner parts through `_icon` and `_indicator`, so one place decides how the dot fits in the
 * ring.
 */
import { createStyleTheme } from '../kit/styleTheme';

export const radioTheme = createStyleTheme({
  flexDirection: 'row',
  justifyContent: 'flex-start',
  alignItems: 'center',
  gap: '$2',
  _icon: { w: 14, h: 14 },
  _indicator: { h: '$6', w: '$6' },
});

export const radioGroupTheme = createStyleTheme({ gap: '$2' });

/**
 * The fill stays transparent in every state, and only the border changes. The choice itself is
 * shown by the dot.
 */
export const radioIndicatorTheme = createStyleTheme({
  alignItems: 'center',
  justifyContent: 'center',
  bg: 'transparent',
  borderColor: '$grey500',
  borderWidth: 2,
  borderRadius: '$full',
  ':hover': { borderColor: '$cyan500' },
  ':checked': { borderColor: '$cyan500' },
  ':disabled': { borderColor: '$grey400' },
  _dark: {
    borderColor: '$darkGrey600',
    ':hover': { borderColor: '$darkCyan700' },
    ':checked': { borderColor: '$darkCyan700' },
    ':disabled': { borderColor: '$darkGrey400' },
  },
});

/**
 * `color` ends up as the background of the default dot, and as the colour of any other drawing.
 */
export const radioIconTheme = createStyleTheme({
  borderRadius: '$full',
  color: '$cyan500',
  ':disabled': { color: '$grey400' },
  _dark: { color: '$darkCyan700', ':disabled': { color: '$darkGrey400' } },
});
