import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useReducedMotion } from '@/components/display';

/** Moves what stands below it gently when its content turns out to be larger or smaller than what held its place. */
export function Gliding({ children }: { children: ReactNode }) {
  const duration = useReducedMotion() ? 0 : 200;
  const [height, setHeight] = useState<Animated.Value>();
  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Behind another screen a browser gives it no size at all.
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
  // Has the height that it needs, while that of the frame still moves.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
