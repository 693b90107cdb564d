/*
 * Holds the looks of the sheet's parts as data, each with its own cache of resolved styles from
 * `createStyleTheme`. Values under `_dark` replace only the properties they name, so sizes and
 * spacing are written once for both modes.
 */
import { createStyleTheme } from '../kit/styleTheme';

/**
 * `flex-end` is what puts the content at the bottom. The backdrop is positioned absolutely and so
 * takes no room in this layout.
 */
export const actionsheetTheme = createStyleTheme({ w: '$full', h: '$full', justifyContent: 'flex-end' });

export const actionsheetBackdropTheme = createStyleTheme({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  bg: '$grey1000',
});

/**
 * `_sectionHeaderBackground` repeats `bg` in both modes. Change them together, or section headers
 * will stand out as bars against the sheet.
 */
export const actionsheetContentTheme = createStyleTheme({
  alignItems: 'center',
  borderTopLeftRadius: '$2xl',
  borderTopRightRadius: '$2xl',
  // As high as its content, so that a short message doesn't stand in an empty sheet.
  maxHeight: '$full',
  px: '$5',
  pb: '$5',
  pt: '$2',
  bg: '$white',
  userSelect: 'none',
  _sectionHeaderBackground: { bg: '$white' },
  _dark: { bg: '$darkGrey100', _sectionHeaderBackground: { bg: '$darkGrey100' } },
  defaultProps: { hardShadow: '5' },
});

export const actionsheetIndicatorWrapperTheme = createStyleTheme({
  py: '$1',
  mb: '$3',
  w: '$full',
  alignItems: 'center',
});

export const actionsheetDragIndicatorTheme = createStyleTheme({
  h: '$1',
  w: '$16',
  bg: '$grey500',
  rounded: '$full',
  _dark: { bg: '$darkGrey500' },
});

export const actionsheetListTheme = createStyleTheme({ w: '$full', h: 'auto' });

export const actionsheetIconTheme = createStyleTheme({
  w: '$4',
  h: '$4',
  color: '$grey1000',
  _dark: { color: '$darkGrey1000' },
});

/**
 * The rank of the states decides, not their order here: a row both hovered (1) and pressed (4)
 * gets `$grey100`, not `$grey50`. `:disabled` sets only the opacity, which suits both modes and
 * needs no dark counterpart.
 */
export const actionsheetItemTheme = createStyleTheme({
  flexDirection: 'row',
  alignItems: 'center',
  rounded: '$sm',
  py: '$1.5',
  w: '$full',
  ':disabled': { opacity: 0.4 },
  ':hover': { bg: '$grey50' },
  ':active': { bg: '$grey100' },
  ':focus': { bg: '$grey100' },
  _dark: {
    ':hover': { bg: '$darkGrey150' },
    ':active': { bg: '$darkGrey200' },
    ':focus': { bg: '$darkGrey200' },
  },
});

export const actionsheetSectionHeaderTextTheme = createStyleTheme({
  color: '$grey1000',
  fontWeight: '$semibold',
  fontFamily: '$body',
  p: '$3',
  _dark: { color: '$darkGrey1000' },
});
