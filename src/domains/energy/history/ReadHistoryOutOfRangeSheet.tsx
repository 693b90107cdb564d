/*
 * Explains in a bottom sheet why a reading was marked out of range. It keeps no state of its own:
 * the parent holds the visibility, and closing is reported back through one callback.
 */
import { Button, Heading, Text } from '@/design-system/second';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  ActionsheetScrollView,
} from '@/design-system/second/sheet';

type Props = { isVisible: boolean; onClose: () => void };

/**
 * `isOpen` follows `isVisible` alone, and both the sheet's own dismissal and the button call
 * `onClose`. The parent must set `isVisible` to false there.
 */
export const ReadHistoryOutOfRangeSheet = ({ isVisible, onClose }: Props) => (
  <Actionsheet isOpen={isVisible} label="Out of range reading" onClose={onClose}>
    <ActionsheetBackdrop />
    <ActionsheetContent maxHeight="75%">
      <ActionsheetDragIndicatorWrapper>
        <ActionsheetDragIndicator />
      </ActionsheetDragIndicatorWrapper>
      <ActionsheetScrollView>
        <Heading textAlign="center" mb="$4">
          Out of range reading
        </Heading>
        <Text mb="$6">
          The number that was entered was too high or too low for what we&apos;d expect based on past readings
          and your typical energy usage. This normally suggests an error when the reading was submitted. In
          some cases, the reading may still be used after investigation.
        </Text>
        <Button onPress={onClose}>Close</Button>
      </ActionsheetScrollView>
    </ActionsheetContent>
  </Actionsheet>
);
