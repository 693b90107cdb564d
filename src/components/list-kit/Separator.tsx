import { Box, type BoxProps } from '@/design-system/second';

/** A line that overlaps the row above it by one point, so that it takes no room. */
export const Separator = (props: BoxProps) => (
  <Box h={1} alignSelf="stretch" mt={-1} mx="$4" bg="$purple100" _dark={{ bg: '$darkGrey300' }} {...props} />
);
