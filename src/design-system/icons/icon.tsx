import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { Path, Svg } from '@/design-system/svg';
import { colors, colorsDark } from '@/design-system/tokens';

export type IconProps = {
  width?: number;
  height?: number;
  /** Width and height in one. */
  size?: number;
  /** The default is the colour of text. */
  color?: string;
  /** The colour inside the outline, such as for a star that was given. */
  fill?: string;
  /** The name for screen readers, which skip an icon without one. */
  title?: string;
  /** May set the size and colour as well. */
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** Makes an icon of a line that is drawn on a grid of 24 by 24. */
export const icon = (line: string, defaultSize = 24) =>
  function Icon({ size, width = size, height = size, color, fill, title, style, testID }: IconProps) {
    const { grey1000 } = useColorModeValue() === 'dark' ? colorsDark : colors;
    const {
      width: styleWidth,
      height: styleHeight,
      color: styleColor,
      ...rest
    } = StyleSheet.flatten(style) ?? {};
    const shownWidth = width ?? toNumber(styleWidth) ?? defaultSize;
    const shownHeight = height ?? toNumber(styleHeight) ?? defaultSize;
    // Lines grow more slowly than the icon, or small ones would look thin and large ones heavy.
    const strokeWidth = 1.75 * Math.sqrt(24 / Math.min(shownWidth, shownHeight));
    return (
      <Svg
        viewBox="0 0 24 24"
        width={shownWidth}
        height={shownHeight}
        title={title}
        style={rest}
        testID={testID}
      >
        <Path
          d={line}
          fill={fill}
          stroke={color ?? styleColor ?? grey1000}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };

const toNumber = (length: unknown) => (typeof length === 'number' ? length : undefined);
