import { useWindowDimensions } from 'react-native';

/**
 * The styles of a row that ends with an amount. With a large font the amount moves below the text, which would have too
 * little room.
 */
export function useAmountRow() {
  const isLarge = useWindowDimensions().fontScale > 1.5;
  return {
    lines: isLarge ? undefined : 1,
    row: { flexDirection: 'row', flexWrap: isLarge ? 'wrap' : 'nowrap', alignItems: 'center' },
    text: { flexGrow: 1, flexShrink: 1, flexBasis: isLarge ? '70%' : 0 },
    amount: { marginLeft: 'auto' },
  } as const;
}
