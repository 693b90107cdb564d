import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useReducedMotion } from '@/components/display';

/** Animates the height when a placeholder is replaced, so that the sections below don't jump. */
export function Gliding({ children }: { children: ReactNode }) {
  const duration = useReducedMotion() ? 0 : 200;
  const [height, setHeight] = useState<Animated.Value>();
  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In a browser, the width is 0 while another screen covers this one.
    if (layout.width === 0) return;
    if (!height) setHeight(new Animated.Value(layout.height));
    else Animated.timing(height, { toValue: layout.height, duration, useNativeDriver: false }).start();
  };
  return (
    <Animated.View style={height && [styles.frame, { height }]}>
      <View onLayout={follow} style={height && styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Has its full height while the height of the frame is animated.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
