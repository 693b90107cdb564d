/*
 * Sets a mark beside its content, which takes the remaining width so that long text wraps.
 */
import type { ReactNode } from 'react';
import { Box, HStack } from '@/design-system/second';

export const BulletRow = ({ mark, children }: { mark: ReactNode; children: ReactNode }) => (
  <HStack alignItems="center" gap="$4" mb="$4">
    {mark}
    <Box flex={1}>{children}</Box>
  </HStack>
);
