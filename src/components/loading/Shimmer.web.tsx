import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsMoving, type Motion } from './motion';
import { useShimmerColors } from './shimmerColors';
import { Moving } from './Moving';

const sweep = (width: number): Motion => ({
  duration: 800,
  property: 'translateX',
  at: (moment) => `${width * (2 * moment ** 3 - 1)}vw`,
});
const [forth, back] = [sweep(100), sweep(-100)];

/**
 * A placeholder for content that is loading, in the shapes of its children. A filter paints the shapes in one colour.
 * A window moves across and shows the same shapes, standing still, in a lighter one.
 */
export function Shimmer({ children }: { children: ReactNode }) {
  const id = useId();
  const { base, light } = useShimmerColors();
  const isMoving = useIsMoving();
  return (
    <View aria-hidden style={styles.area}>
      <svg width={0} height={0} style={{ position: 'absolute' }}>
        <Paint id={`${id}base`} color={base} />
        <Paint id={`${id}light`} color={light} />
      </svg>
      <View style={painted(`${id}base`)}>{children}</View>
      {isMoving && (
        <Moving motion={forth} style={[StyleSheet.absoluteFill, styles.window]}>
          <Moving motion={back} style={[StyleSheet.absoluteFill, painted(`${id}light`)]}>
            {children}
          </Moving>
        </Moving>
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

// React Native's types lack the style properties of its browser version.
const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  window: {
    opacity: 0.8,
    maskImage: 'linear-gradient(to right, transparent, black 33%, black 67%, transparent)',
  } as ViewStyle,
});
