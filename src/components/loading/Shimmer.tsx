import MaskedView from '@react-native-masked-view/masked-view';
import { useState, type ReactNode } from 'react';
import { Animated, Easing, type HostInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useShimmerColors } from './shimmerColors';
import { useLoop } from './useLoop';

function createMotion() {
  const progress = new Animated.Value(0);
  const sweep = Animated.timing(progress, {
    toValue: 1,
    duration: 800,
    easing: Easing.in(Easing.cubic),
    useNativeDriver: true,
  });
  return { progress, animation: Animated.loop(sweep) };
}

declare module 'react-native' {
  /** The types of MaskedView use this old name. */
  interface NativeMethods extends HostInstance {}
}

/** Shows the outline of what still loads. Its children, drawn twice, are the shapes. */
export function Shimmer({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const { base, light } = useShimmerColors();
  const [{ progress, animation }] = useState(createMotion);
  useLoop(animation);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  const gradient = `linear-gradient(to right, ${base}, ${light}, ${light}, ${base})`;
  return (
    <MaskedView
      maskElement={<>{children}</>}
      // The package knows no aria-hidden.
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      {children}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: base }]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { opacity: 0.8, experimental_backgroundImage: gradient, transform: [{ translateX }] },
          ]}
        />
      </View>
    </MaskedView>
  );
}
