import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/components/display';

/** Animates its height when its content appears, grows, shrinks or leaves, so that the elements below don't jump. */
export function Unfolding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const duration = useReducedMotion() ? 0 : 200;
  const [height, setHeight] = useState(0);
  const [{ shownHeight, opacity }] = useState(() => ({
    shownHeight: new Animated.Value(0),
    opacity: new Animated.Value(0),
  }));
  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: false });
    Animated.parallel([move(shownHeight, isOpen ? height : 0), move(opacity, Number(isOpen))]).start();
  }, [isOpen, height, duration, shownHeight, opacity]);
  return (
    <Animated.View style={[styles.frame, { height: shownHeight, opacity }]}>
      {/* Positioned over the frame, so that the content has its full height while the frame's height still changes. */}
      <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
