import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** An `onLayout` handler that ignores the size 0, which browsers report while another screen hides this one. */
export const onSize =
  (measure: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) measure(layout);
  };
