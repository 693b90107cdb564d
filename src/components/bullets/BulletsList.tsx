/*
 * Draws elements as ticked lines, with list roles for screen readers. One list wraps its elements
 * in `Text`, the other leaves their style alone.
 */
import type { ReactNode } from 'react';
import { TickMark } from '@/components/display';
import { Box } from '@/design-system/second';
import { BulletPoint } from './BulletPoint';
import { BulletRow } from './BulletRow';

type Props = { elements?: ReactNode[] };

/**
 * The place is the key, so if elements are reordered, React keeps any state at the place and not
 * with the element.
 */
export const BulletsList = ({ elements = [] }: Props) => (
  <Box role="list">
    {elements.map((text, place) => (
      <Box key={place} role="listitem">
        <BulletPoint text={text} />
      </Box>
    ))}
  </Box>
);

/** A list for elements that have their own style. */
export const BulletsListRaw = ({ elements = [] }: Props) => (
  <Box role="list">
    {elements.map((element, place) => (
      <Box key={place} role="listitem">
        <BulletRow mark={<TickMark />}>{element}</BulletRow>
      </Box>
    ))}
  </Box>
);
