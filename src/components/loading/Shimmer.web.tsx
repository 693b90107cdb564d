import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../display/useReducedMotion';
import { useShimmerColors } from './shimmerColors';

/**
 * A placeholder for content that is loading, in the shapes of its children. A filter paints the shapes in one colour.
 * A window moves across and shows the same shapes, standing still, in a lighter one. The browser does the animation.
 */
export function Shimmer({ children }: { children: ReactNode }) {
  const id = useId();
  const { base, light } = useShimmerColors();
  const isMoving = !useReducedMotion();
  return (
    <View aria-hidden style={styles.area}>
      <svg width={0} height={0} style={{ position: 'absolute' }}>
        <Paint id={`${id}base`} color={base} />
        <Paint id={`${id}light`} color={light} />
      </svg>
      <View style={painted(`${id}base`)}>{children}</View>
      {isMoving && (
        <View style={[StyleSheet.absoluteFill, styles.window]}>
          <View style={[StyleSheet.absoluteFill, styles.standing, painted(`${id}light`)]}>{children}</View>
        </View>
      )}
    </View>
  );
}

const Paint = ({ id, color }: { id: string; color: string }) => (
  <filter id={id} colorInterpolationFilters="sRGB">
    <feFlood floodColor={color} />
    <feComposite in2="SourceAlpha" operator="in" />
  </filter>
);

const painted = (id: string) => ({ filter: `url(#${id})` }) as ViewStyle;

const sweep = (from: string, to: string) => ({
  animationKeyframes: {
    '0%': { transform: `translateX(${from})` },
    '100%': { transform: `translateX(${to})` },
  },
  animationDuration: '800ms',
  animationTimingFunction: 'cubic-bezier(0.32, 0, 0.67, 0)',
  animationIterationCount: 'infinite',
});

// React Native's types lack the style properties of its browser version.
const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  window: {
    ...sweep('-100vw', '100vw'),
    opacity: 0.8,
    maskImage: 'linear-gradient(to right, transparent, black 33%, black 67%, transparent)',
  } as ViewStyle,
  standing: sweep('100vw', '-100vw') as ViewStyle,
});
