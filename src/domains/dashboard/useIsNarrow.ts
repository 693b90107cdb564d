import { useWindowDimensions } from 'react-native';

/** Whether a small phone, or large type, leaves too little room for things beside each other. */
export function useIsNarrow() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < 350;
}
