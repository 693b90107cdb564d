/*
 * Puts a margin around the shared loader and passes its props on unchanged.
 */
import type { ComponentProps } from 'react';
import { Loader } from '@/design-system/first';
import { Box } from '@/design-system/second';

export function RowLoader(props: ComponentProps<typeof Loader>) {
  return (
    <Box m="$2">
      <Loader {...props} />
    </Box>
  );
}
