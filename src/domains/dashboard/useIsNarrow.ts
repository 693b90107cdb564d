import { useWindowDimensions } from 'react-native';

/** Whether a small phone, or large type, leaves too little room for what needs a window of that width. */
export function useIsNarrow(neededWidth: number) {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < neededWidth;
}
