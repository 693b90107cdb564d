import { Platform } from 'react-native';
import type * as Package from 'react-native-svg';
import type { SvgProps } from './types';

// The elements are loaded one by one, since the package's index loads every element and filter.
const NativeSvg: typeof Package.Svg = require('react-native-svg/src/elements/Svg').default;
export const Circle: typeof Package.Circle = require('react-native-svg/src/elements/Circle').default;
export const Path: typeof Package.Path = require('react-native-svg/src/elements/Path').default;
export const Rect: typeof Package.Rect = require('react-native-svg/src/elements/Rect').default;

export function Svg({ title, ...props }: SvgProps) {
  return (
    <NativeSvg
      {...props}
      fill="none"
      // On Android, an accessible drawing would be an element of its own, and its title would be missing from the
      // name of the control around it.
      accessible={title !== undefined && Platform.OS === 'ios'}
      accessibilityRole="image"
      accessibilityLabel={title}
      accessibilityElementsHidden={title === undefined}
      importantForAccessibility={title === undefined ? 'no-hide-descendants' : 'yes'}
    />
  );
}
