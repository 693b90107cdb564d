import { BubbleKit } from '@/components/bubble-kit';
import { ReloadIcon } from '@/design-system/icons';

/** The retry below a list of details that haven't all loaded. */
export const TryAgainRow = ({ onPress }: { onPress: () => void }) => (
  <BubbleKit.Row.Navigate title="Try again" chevron={ReloadIcon} onPress={onPress} />
);
