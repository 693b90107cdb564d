import { useWindowDimensions } from 'react-native';

/** Whether a small window or large type leaves less than the needed width. */
export function useIsNarrow(neededWidth: number) {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < neededWidth;
}
