import type { ComponentProps } from 'react';
import { FirstMoment } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { Button, Typography } from '@/design-system/first';
import { ActionPage } from '../components/ActionPage';
import { PaymentSelection } from '../payment-card/PaymentSelection';

export const TEST = { SCREEN: 'payment-selection-screen', SUBMIT: 'payment-selection-submit' };

type Props = ComponentProps<typeof PaymentSelection> & {
  amount: number;
  /** The last payment is still under way. */
  isPaying: boolean;
  onSubmit: () => void;
};

/** The choice of the card for a top-up. */
export const PaymentSelectionScreen = ({ amount, isPaying, onSubmit, ...selection }: Props) => (
  <ActionPage
    testID={TEST.SCREEN}
    actions={
      <>
        <Button testID={TEST.SUBMIT} disabled={!selection.selected || isPaying} onPress={onSubmit}>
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
    <PaymentSelection {...selection} />
  </ActionPage>
);
