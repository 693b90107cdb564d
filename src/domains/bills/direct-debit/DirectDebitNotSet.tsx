/*
 * Offers to set up a Direct Debit as a single notification row, and leaves what happens on a press
 * to its parent.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { TYPE } from '@/components/rows';

export const TEST = 'payment-details-set-up-direct-debit-button';

export const DirectDebitNotSet = ({ onSetupDirectDebit }: { onSetupDirectDebit: () => void }) => (
  <BubbleKit.Container.Grouped>
    <BubbleKit.Row.Notification
      testID={TEST}
      type={TYPE.INFORMATION}
      title="Set up a Direct Debit"
      subtitle="Simplify your payments by setting up a Direct Debit today."
      onPress={onSetupDirectDebit}
    />
  </BubbleKit.Container.Grouped>
);
