/*
 * Draws the two marks for the state of an item, a filled disc with a tick and an empty ring. Both
 * share one 24-unit drawing area and take their colours from one table, by colour mode.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useColorModeValue } from '@/design-system/mode';
import { Circle, Path, Svg } from '@/design-system/svg';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';

type Props = { width?: number; height?: number; title?: string; style?: StyleProp<TextStyle> };

/**
 * The keys must match the values of `useColorModeValue`, which index this table directly.
 */
const shades = {
  light: { ring: colors.grey500, disc: colors.cyan600, tick: colorsCommon.brandWhite },
  dark: { ring: colorsDark.grey600, disc: colorsDark.cyan700, tick: colorsDark.grey75 },
};

/** A tick in a disc: chosen, done or included. */
export function TickMark({ width = 24, height = 24, ...others }: Props) {
  const { disc, tick } = shades[useColorModeValue()];
  return (
    <Svg viewBox="0 0 24 24" width={width} height={height} {...others}>
      <Circle cx={12} cy={12} r={11} fill={disc} />
      <Path
        d="M7.5 12.4l3.1 3.1 6-6.4"
        stroke={tick}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** An empty ring: not chosen, or not done yet. */
export function RingMark({ width = 24, height = 24, ...others }: Props) {
  // The radius of 10 plus half the stroke of 2 makes 11, the radius of the disc in `TickMark`. So
  // the outline keeps its size when one mark replaces the other.
  const { ring } = shades[useColorModeValue()];
  return (
    <Svg viewBox="0 0 24 24" width={width} height={height} {...others}>
      <Circle cx={12} cy={12} r={10} stroke={ring} strokeWidth={2} />
    </Svg>
  );
}
