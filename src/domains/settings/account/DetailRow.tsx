import type { ReactNode } from 'react';
import { ValueBubbleRow } from '@/components/bubble-kit';

type Props = {
  title: string;
  value?: string | null;
  isLoading?: boolean;
  /** Nobody knows the value now, which doesn't mean that there is none. */
  hasFailed?: boolean;
  /** Leads to where it can be changed. */
  onPress?: () => void;
  testID?: string;
  /** How it is doing. */
  children?: ReactNode;
};

/** One of the customer's details, with a pen where it can be changed. */
export const DetailRow = ({ value, isLoading, hasFailed, ...others }: Props) => (
  <ValueBubbleRow
    {...others}
    isLoading={isLoading}
    subtitle={isLoading ? 'Loading...' : hasFailed ? "We couldn't load this." : value}
  />
);
