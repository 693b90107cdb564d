/*
 * Draws 40 equal rows of five elements, 200 in all, with the design system's components and
 * tokens. `PlainScreen` has to keep the same structure for the two timings to be comparable.
 */
import { Box, Text } from '@/design-system/second';

const rows = Array.from({ length: 40 }, (_, index) => index);

export const KitScreen = () =>
  rows.map((row) => (
    <Box
      key={row}
      flexDirection="row"
      alignItems="center"
      p="$4"
      gap="$3"
      borderBottomWidth="$1"
      borderColor="$grey100"
    >
      <Box flex={1} gap="$1">
        <Text highlight>Electricity</Text>
        <Text size="sm" color="$grey700" _dark={{ color: '$darkGrey700' }}>
          Direct debit
        </Text>
      </Box>
      <Text bold textAlign="right" mr="$2">
        £42.00
      </Text>
    </Box>
  ));
