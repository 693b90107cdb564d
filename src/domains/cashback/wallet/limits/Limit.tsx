/*
 * Lays out one label and value, both finished strings. `accessible` makes the row a single
 * element, so a screen reader reads them together.
 */
import { Box, Text } from '@/design-system/second';

type Props = { label: string; value: string };

/** A row with a limit and its value. */
export const Limit = ({ label, value }: Props) => (
  <Box
    accessible
    flexDirection="row"
    alignItems="center"
    gap="$2"
    py="$3"
    borderBottomWidth={1}
    borderColor="$grey100"
    _dark={{ borderColor: '$darkGrey300' }}
  >
    <Text flex={1}>{label} </Text>
    <Text bold>{value}</Text>
  </Box>
);
