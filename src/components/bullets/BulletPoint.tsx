import type { ReactNode } from 'react';
import { RingMark, TickMark } from '@/components/display';
import { Text } from '@/design-system/second';
import { BulletRow } from './BulletRow';

/** A line with a tick, or with an empty ring if it doesn't hold yet. */
export const BulletPoint = ({ text, active = true }: { text: ReactNode; active?: boolean }) => (
  <BulletRow mark={active ? <TickMark /> : <RingMark title="Not yet" />}>
    <Text>{text}</Text>
  </BulletRow>
);
