/*
 * Holds the styles of the checkbox, its group, its box and its tick. The row only sets the layout;
 * the colours that follow the state are in the box and tick themes, each with its own set for dark
 * mode.
 */
import { createStyleTheme } from '../kit/styleTheme';

export const checkboxTheme = createStyleTheme({
  flexDirection: 'row',
  justifyContent: 'flex-start',
  alignItems: 'center',
  gap: '$2',
});

export const checkboxGroupTheme = createStyleTheme({ gap: '$2' });

/**
 * The `:checked` inside `:disabled` is for both states at once: a ticked, disabled box has a
 * `$grey150` border and fill, while an unticked one stays transparent with a `$grey400` border.
 */
export const checkboxIndicatorTheme = createStyleTheme({
  alignItems: 'center',
  justifyContent: 'center',
  h: '$6',
  w: '$6',
  borderRadius: 4,
  borderWidth: 2,
  borderColor: '$grey500',
  bg: '$transparent',
  ':checked': { borderColor: '$cyan500', bg: '$cyan500' },
  ':disabled': {
    borderColor: '$grey400',
    bg: '$transparent',
    ':checked': { borderColor: '$grey150', bg: '$grey150' },
  },
  _dark: {
    borderColor: '$darkGrey600',
    bg: '$transparent',
    ':checked': { borderColor: '$darkCyan700', bg: '$darkCyan700' },
    ':disabled': {
      borderColor: '$darkGrey400',
      bg: '$transparent',
      ':checked': { borderColor: '$darkGrey700', bg: '$darkGrey700' },
    },
  },
});

export const checkboxIconTheme = createStyleTheme({
  w: '$4',
  h: '$4',
  color: '$white',
  ':disabled': { color: '$grey400' },
  _dark: { color: '$darkCyan50', ':disabled': { color: '$darkGrey500' } },
});
