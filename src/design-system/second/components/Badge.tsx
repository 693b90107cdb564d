/*
 * Draws a small coloured label whose text and icon share one colour. The theme combines a soft
 * scheme for each colour with a stronger version that applies when `strong` is true. `Badge` takes
 * the state of the control around it, and hands the colours to its children as the `_text` and
 * `_icon` parts.
 */
import { type ComponentProps, useContext } from 'react';
import type { View } from 'react-native';
import { capitalise } from '../capitalise';
import { OwnerContext, usePart } from '../kit/parts';
import type { ColorToken } from '../kit/styleProps';
import { StyledView } from '../kit/StyledView';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { Text, type TextProps } from './Text';
import { textIn } from './textIn';

type Color = 'cyan' | 'red' | 'green' | 'gold' | 'grey';

const colours = (bg: ColorToken, color: ColorToken) => ({ bg, _text: { color }, _icon: { color } });

/**
 * `scheme('red')` gives `$red900` on `$red200`, and `$darkRed50` on `$darkRed700` in dark mode.
 */
const scheme = (color: Color) => ({
  ...colours(`$${color}200`, `$${color}900`),
  _dark: colours(`$dark${capitalise(color)}700`, `$dark${capitalise(color)}50`),
});

/**
 * Makes an entry that applies only when the colour and `strong` both match. It sets no dark
 * values. The type parameter keeps the exact colour name in the entry's type.
 */
const strong = <Scheme extends Color>(colorScheme: Scheme, bg: ColorToken, color: ColorToken) => ({
  colorScheme,
  strong: true,
  value: colours(bg, color),
});

/**
 * `borderless` squares off the two lower corners and sets no border. The strong gold entry runs
 * against the others, with a dark text on a lighter fill.
 */
export const badgeTheme = createStyleTheme({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  px: '$2',
  py: '$1',
  borderRadius: '$sm',
  gap: '$1',
  _text: { fontSize: '$sm', lineHeight: '$2xs', fontWeight: '400', fontFamily: '$body' },
  ':disabled': { opacity: 0.5 },
  variants: {
    colorScheme: {
      cyan: scheme('cyan'),
      red: scheme('red'),
      green: scheme('green'),
      gold: scheme('gold'),
      grey: scheme('grey'),
    },
    strong: { true: {}, false: {} },
    borderless: { true: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }, false: {} },
    size: { large: { py: '$1' }, small: { py: '$0.5' } },
  },
  compoundVariants: [
    strong('cyan', '$cyan600', '$cyan50'),
    strong('green', '$green600', '$green50'),
    strong('red', '$red600', '$red50'),
    strong('gold', '$gold300', '$gold900'),
    strong('grey', '$grey600', '$grey50'),
  ],
  defaultProps: { colorScheme: 'cyan', borderless: false, strong: false, size: 'large' },
});

type BadgeProps = ComponentProps<typeof View> & ThemeProps<typeof badgeTheme>;

/** A small label. Its children are a text, or `BadgeIcon` and `BadgeText`. In a disabled control it fades. */
export function Badge({ children, ...props }: BadgeProps) {
  // `theme` and `state` come last, so the caller can't replace them. The state is what brings in
  // the `:disabled` opacity of 0.5.
  return (
    <StyledView {...props} theme={badgeTheme} state={useContext(OwnerContext).state}>
      {textIn(BadgeText, children)}
    </StyledView>
  );
}

/**
 * The props come after the part, so one text can differ from the rest of its badge.
 */
export function BadgeText(props: TextProps) {
  return <Text {...usePart('_text')} {...props} />;
}
