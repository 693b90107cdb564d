/*
 * Draws a padded, rounded box whose defaults give way to the caller's props, spread last.
 */
import { Box, type BoxProps } from '@/design-system/second';

export const BubbleCard = (props: BoxProps) => (
  <Box p="$4" mb="$4" borderRadius="$xl" bg="$purple75" _dark={{ bg: '$darkGrey200' }} {...props} />
);
