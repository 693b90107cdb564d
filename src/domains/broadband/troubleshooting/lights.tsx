import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Motion } from '@/components/loading/motion';
import { Moving } from '@/components/loading/Moving';
import { illustration, type IllustrationProps } from '@/design-system/illustrations/illustration';
import { Circle, Path, Rect } from '@/design-system/svg';
import { colors } from '@/design-system/tokens';

// Close-ups of a light on the front of a router. They have the same colours in dark mode, since customers compare
// them with their router.

const GREEN = '#2ecc71';
const ORANGE = '#ff9f1c';
const RED = '#ff4d4f';
const OFF = '#000000';

const Front = () => (
  <>
    <Rect x={0} y={0} width={150} height={60} rx={16} fill={colors.purple800} />
    <Path
      d="M18 22v16M28 22v16M38 22v16M112 22v16M122 22v16M132 22v16"
      stroke="#000000"
      strokeOpacity={0.22}
      strokeWidth={4}
      strokeLinecap="round"
    />
  </>
);

const Lamp = ({ color }: { color: string }) => (
  <>
    <Circle cx={75} cy={30} r={14} fill="#000000" opacity={0.4} />
    <Circle cx={75} cy={30} r={11} fill={color} opacity={color === OFF ? 0.45 : 1} />
    <Path
      d="M69 27a8 8 0 0 1 5-4"
      stroke="#ffffff"
      strokeOpacity={color === OFF ? 0.25 : 0.8}
      strokeWidth={2.5}
      strokeLinecap="round"
    />
  </>
);

/** The rays around a light that flashes. A steady light has a glow instead. */
const Rays = ({ opacity = 1 }: { opacity?: number }) => (
  <Path
    d="M94 30h6M88.400 43.400l4.300 4.300M75 49v6M61.600 43.400l-4.300 4.300M56 30h-6M61.600 16.600l-4.300-4.300M75 11V5M88.400 16.600l4.300-4.300"
    stroke={GREEN}
    strokeOpacity={opacity}
    strokeWidth={4}
    strokeLinecap="round"
  />
);

const light = (lamp: ReactNode) => illustration(150, 60, () => lamp);

const steadyLight = (color: string) =>
  light(
    <>
      <Front />
      <Circle cx={75} cy={30} r={25} fill={color} opacity={0.25} />
      <Circle cx={75} cy={30} r={19} fill={color} opacity={0.35} />
      <Lamp color={color} />
    </>,
  );

export const GreenLightIllustration = steadyLight(GREEN);
export const OrangeLightIllustration = steadyLight(ORANGE);
export const RedLightIllustration = steadyLight(RED);

export const LightOffIllustration = light(
  <>
    <Front />
    <Lamp color={OFF} />
  </>,
);

const Dark = light(
  <>
    <Front />
    <Rays opacity={0.3} />
    <Lamp color={OFF} />
  </>,
);

const Lit = light(
  <>
    <Rays />
    <Lamp color={GREEN} />
  </>,
);

const blink: Motion = {
  duration: 1200,
  property: 'opacity',
  at: (moment) => (moment > 0.5 && moment < 1 ? 0 : 1),
};

/** A green light that goes on and off. For people who asked for less motion it stays on, and its rays tell the rest. */
export function FlashingLightIllustration({ style, ...props }: IllustrationProps) {
  return (
    <View style={style}>
      <Dark {...props} />
      <Moving motion={blink} style={StyleSheet.absoluteFill}>
        <Lit {...props} />
      </Moving>
    </View>
  );
}
