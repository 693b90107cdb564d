import type { ReactNode } from 'react';
import { NavigateRow } from '@/components/rows';
import { EditMediumIcon } from '@/design-system/icons';

type Props = {
  title: string;
  value?: string | null;
  isLoading?: boolean;
  /** The value couldn't be loaded, so it's unknown whether there is one. */
  hasFailed?: boolean;
  /** Opens the screen that changes the value. */
  onPress?: () => void;
  testID?: string;
  /** The status of the value, such as "Verified". */
  children?: ReactNode;
};

/** A detail of the customer. Its row has a pen if it can be changed. */
export const DetailRow = ({ value, isLoading, hasFailed, ...others }: Props) => (
  <NavigateRow
    {...others}
    chevron={EditMediumIcon}
    isLoading={isLoading}
    subtitle={isLoading ? 'Loading...' : hasFailed ? "We couldn't load this." : value}
  />
);
