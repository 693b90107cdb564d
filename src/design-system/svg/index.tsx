import { Svg as NativeSvg } from 'react-native-svg';
import type { SvgProps } from './types';

export { Circle, Path, Rect } from 'react-native-svg';

export function Svg({ title, ...props }: SvgProps) {
  return (
    <NativeSvg
      {...props}
      fill="none"
      accessible={title !== undefined}
      accessibilityRole="image"
      accessibilityLabel={title}
      accessibilityElementsHidden={title === undefined}
      importantForAccessibility={title === undefined ? 'no-hide-descendants' : 'yes'}
    />
  );
}
