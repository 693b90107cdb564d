import { BubbleKit } from '@/components/bubble-kit';
import { ReloadIcon } from '@/design-system/icons';

/** Stands below details of which some couldn't be loaded. */
export const TryAgainRow = ({ onPress }: { onPress: () => void }) => (
  <BubbleKit.Row.Navigate title="Try again" chevron={ReloadIcon} onPress={onPress} />
);
