import { useContext } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { OwnerContext } from '../kit/parts';
import { createStyleTheme, type Drawing, type StyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useLook } from '../kit/useStyled';

export const iconTheme = createStyleTheme({
  color: '$grey800',
  _dark: { color: '$darkGrey800' },
  variants: {
    size: {
      '2xs': { w: '$3', h: '$3' },
      xs: { w: '$3.5', h: '$3.5' },
      sm: { w: '$4', h: '$4' },
      md: { w: '$4.5', h: '$4.5' },
      lg: { w: '$5', h: '$5' },
      xl: { w: '$6', h: '$6' },
    },
  },
  defaultProps: { size: 'md' },
});

export type IconProps = ThemeProps<typeof iconTheme> & {
  /** The drawing. By default the surrounding component chooses it. */
  as?: Drawing;
  style?: StyleProp<ViewStyle & TextStyle & ImageStyle>;
  testID?: string;
  /** The name for screen readers, which skip an icon without one. */
  title?: string;
};

/** Draws `as` in the size and colour that the surrounding component sets, unless the props say otherwise. */
export function Icon(props: IconProps) {
  return <ThemedIcon theme={iconTheme} {...props} />;
}

export function ThemedIcon({ theme, ...props }: IconProps & { theme: StyleTheme }) {
  const { parts, state } = useContext(OwnerContext);
  const { as: Drawing, style, ...own } = { ...parts['_icon'], ...props };
  const { look, rest } = useLook(theme, own, state);
  if (!Drawing) return null;
  const { color, width, height } = look.style as { color: string; width: number; height: number };
  return <Drawing {...rest} color={color} width={width} height={height} style={[look.style, style]} />;
}
