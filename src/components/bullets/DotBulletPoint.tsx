/*
 * Draws text after a dot that screen readers skip.
 */
import { Box, HStack, Text } from '@/design-system/second';

export const DotBulletPoint = ({ text }: { text: string }) => (
  <HStack>
    <Box px="$2" aria-hidden>
      <Text>•</Text>
    </Box>
    <Text flex={1}>{text}</Text>
  </HStack>
);
