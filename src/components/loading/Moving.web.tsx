import { useState } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { MOMENTS, useIsMoving, type Motion } from './motion';

const inCSS = (property: Motion['property'], value: number | string) => {
  if (property === 'opacity') return { opacity: value };
  return { transform: `${property}(${typeof value === 'number' ? `${value}px` : value})` };
};

// Keyframes only work in a style sheet. React Native's types lack them.
const animate = ({ duration, property, at }: Motion) =>
  StyleSheet.create({
    loop: {
      animationKeyframes: Object.fromEntries(
        MOMENTS.map((moment) => [`${moment * 100}%`, inCSS(property, at(moment))]),
      ),
      animationDuration: `${duration}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    } as ViewStyle,
  }).loop;

/**
 * A view that repeats a motion while the screen is in front. The browser does it alone: with a drawing by React in
 * each frame, a slow phone would never finish the first drawing of the app.
 */
export function Moving({ motion, style, ...others }: ViewProps & { motion: Motion }) {
  const [moved] = useState(() => animate(motion));
  return <View {...others} style={[style, useIsMoving() && moved]} />;
}
