// @ts-expect-error -- the browser's version of React Native has it, the phone's types don't.
import { StyleSheet, unstable_createElement as createElement } from 'react-native';
import type * as Phone from 'react-native-svg';
import type { SvgProps } from './types';

// Browsers draw SVG by themselves, so the first screen needs no library for it.
export const Circle = 'circle' as unknown as typeof Phone.Circle;
export const Path = 'path' as unknown as typeof Phone.Path;
export const Rect = 'rect' as unknown as typeof Phone.Rect;

export const Svg = ({ title, style, ...props }: SvgProps) =>
  createElement('svg', {
    ...props,
    style: [styles.svg, style],
    fill: 'none',
    role: title === undefined ? undefined : 'img',
    'aria-label': title,
    'aria-hidden': title === undefined,
  });

const styles = StyleSheet.create({ svg: { flexShrink: 0 } });
