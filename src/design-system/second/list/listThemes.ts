/*
 * Declares the looks of lists, their headings and their rows as plain data. Keys with an
 * underscore style the parts inside a component, except for `_dark`, which is a state like those
 * with a colon.
 */
import type { ColorToken } from '../kit/styleProps';
import { createStyleTheme } from '../kit/styleTheme';

export const listTheme = createStyleTheme({
  w: '$full',
  variants: { container: { full: {}, card: { _listHeading: { pl: 0 } } } },
  defaultProps: { container: 'full' },
});

export const listHeadingTheme = createStyleTheme({
  gap: '$1',
  px: '$4',
  pt: '$4',
  pb: '$3',
  _supportingText: { color: '$grey700', lineHeight: '$sm' },
  _dark: { _supportingText: { color: '$darkGrey700' } },
});

const icons = (color: ColorToken) => ({ _icon: { color }, _trailingIcon: { color } });
/**
 * Colours both icons and both texts alike, for rows that are dimmed as a whole.
 */
const everything = (color: ColorToken) => ({
  ...icons(color),
  _text: { color },
  _supportingText: { color },
});

/**
 * `:disabled` is repeated inside `_dark` because dark mode (32) outranks `:disabled` (16). Without
 * the inner block, a disabled row in dark mode would keep the `$darkGrey800` icons instead of
 * `$darkGrey500`.
 */
export const listItemTheme = createStyleTheme({
  p: '$4',
  flexDirection: 'row',
  gap: '$3',
  ...icons('$grey800'),
  _supportingText: { color: '$grey600', lineHeight: '$sm' },
  ':disabled': everything('$grey400'),
  _dark: {
    ...icons('$darkGrey800'),
    _supportingText: { color: '$darkGrey600' },
    ':disabled': everything('$darkGrey500'),
  },
  variants: {
    divider: {
      true: { borderBottomWidth: 1, borderColor: '$grey75', _dark: { borderColor: '$darkGrey200' } },
      false: {},
    },
    showPressed: {
      true: {
        _trailingIcon: { color: '$cyan600' },
        ':active': { bg: '$grey75' },
        _dark: { _trailingIcon: { color: '$darkCyan700' }, ':active': { bg: '$darkGrey150' } },
      },
      false: {},
    },
  },
});
