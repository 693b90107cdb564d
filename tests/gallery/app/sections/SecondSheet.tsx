/*
 * Shows a bottom sheet with a button that opens it. A single boolean controls it: the sheet asks
 * to be closed through onClose, the button inside calls the same function, and the sheet goes away
 * only because that state changes. The content is limited to 75% of the height and scrolls within
 * it.
 */
import { useState } from 'react';
import { Button, Heading, Text } from '@/design-system/second';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  ActionsheetScrollView,
} from '@/design-system/second/sheet';
import { Sample } from '../Sample';

export function SecondSheet() {
  // Starts open, so a picture of this section shows the sheet without a press. After closing, the
  // button behind it sets this to true again.
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  return (
    <Sample title="Sheet">
      <Button onPress={() => setOpen(true)}>What's this?</Button>
      <Actionsheet isOpen={isOpen} label="Out of range reading" onClose={close}>
        <ActionsheetBackdrop />
        <ActionsheetContent maxHeight="75%">
          <ActionsheetDragIndicatorWrapper>
            <ActionsheetDragIndicator />
          </ActionsheetDragIndicatorWrapper>
          <ActionsheetScrollView>
            <Heading size="h3" textAlign="center" mb="$4">
              Out of range reading
            </Heading>
            <Text mb="$6">
              A reading is out of range when it is much higher or lower than your usual use. We check it with
              you before it changes your bill.
            </Text>
            <Button onPress={close}>Close</Button>
          </ActionsheetScrollView>
        </ActionsheetContent>
      </Actionsheet>
    </Sample>
  );
}
