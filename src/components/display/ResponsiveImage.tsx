import type { ComponentType } from 'react';
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native';

type Size = { width: number; height: number };

/** Picture sizes, each under the minimum height of the window that it is for. */
type Sizes = Record<number, Size>;

export function getResponsiveSize(sizes: Sizes): Size | undefined {
  const { height } = Dimensions.get('window');
  const fitting = Object.keys(sizes)
    .map(Number)
    .filter((least) => least <= height);
  return sizes[Math.max(0, ...fitting)];
}

type DrawingProps = Partial<Size> & { style?: StyleProp<ViewStyle>; title?: string; testID?: string };

type Props = DrawingProps & { sizes: Sizes; source: ComponentType<DrawingProps> };

/** Draws a picture in the size for the window's height, so that small phones have room for the text. */
export const ResponsiveImage = ({ sizes, source: Source, ...others }: Props) => (
  <Source {...others} {...getResponsiveSize(sizes)} />
);
