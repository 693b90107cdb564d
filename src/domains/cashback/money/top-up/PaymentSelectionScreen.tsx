/*
 * Shows the amount, the cards and the submit button, and holds no state of its own. The card
 * choice comes in from useCardChoice and is spread into PaymentSelection, while the save checkbox
 * flips isSaved on that same object. The checkbox is drawn only for a chosen card that has a
 * token.
 */
import { FirstMoment } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import type { useCardChoice } from '@/components/payments';
import { Button, Checkbox, Typography } from '@/design-system/first';
import { ActionPage } from '../components/ActionPage';
import { PaymentSelection } from '../payment-card/PaymentSelection';

export const TEST = { SCREEN: 'payment-selection-screen', SUBMIT: 'payment-selection-submit' };

type Props = {
  choice: ReturnType<typeof useCardChoice>;
  /**
   * In pence, so 1050 is ten pounds fifty.
   */
  amount: number;
  /** The last payment is still under way. */
  isPaying: boolean;
  /**
   * Can't be pressed without a chosen card or while isPaying is true, as the button is disabled
   * then.
   */
  onSubmit: () => void;
};

/** The choice of the card for a top-up. */
export const PaymentSelectionScreen = ({ amount, choice, isPaying, onSubmit }: Props) => (
  <ActionPage
    testID={TEST.SCREEN}
    actions={
      <>
        <Button testID={TEST.SUBMIT} disabled={!choice.card || isPaying} onPress={onSubmit}>
          {isPaying ? 'Topping up...' : 'Submit top up'}
        </Button>
        <FirstMoment />
      </>
    }
  >
    <Typography variant="h2" textAlign="center">
      {formatPenceToPounds(amount)}
    </Typography>
    <Typography variant="bodyHighlight" textAlign="center">
      Select payment card
    </Typography>
    <PaymentSelection {...choice}>
      {choice.card?.token && (
        <Checkbox
          label="Save selected card for further payments"
          checked={choice.isSaved}
          onPress={() => choice.setSaved(!choice.isSaved)}
          align="flex-start"
          gutterBottom
        />
      )}
    </PaymentSelection>
  </ActionPage>
);
