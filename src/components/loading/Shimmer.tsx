import MaskedView from '@react-native-masked-view/masked-view';
import type { ReactNode } from 'react';
import { type HostInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useShimmerColors } from './shimmerColors';
import type { Motion } from './motion';
import { Moving } from './Moving';

declare module 'react-native' {
  /** The types of MaskedView use this old name. */
  interface NativeMethods extends HostInstance {}
}

/** A placeholder for content that is loading: light moves across the shapes of its children, which are drawn twice. */
export function Shimmer({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const { base, light } = useShimmerColors();
  const sweep: Motion = {
    duration: 800,
    property: 'translateX',
    at: (moment) => width * (2 * moment ** 3 - 1),
  };
  const gradient = `linear-gradient(to right, ${base}, ${light}, ${light}, ${base})`;
  return (
    <MaskedView
      maskElement={<>{children}</>}
      // `MaskedView` has no `aria-hidden`.
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      {children}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: base }]}>
        <Moving
          motion={sweep}
          style={[StyleSheet.absoluteFill, { opacity: 0.8, experimental_backgroundImage: gradient }]}
        />
      </View>
    </MaskedView>
  );
}
