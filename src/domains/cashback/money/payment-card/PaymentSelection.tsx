import type { ComponentProps } from 'react';
import { CardPicker } from '@/components/payments';
import { Button } from '@/design-system/first';
import { PaymentMethod } from './PaymentMethod';

export const TEST = {
  PAYMENT_METHOD: 'payment-method',
  ADD_NEW_PAYMENT_METHOD_BUTTON: 'add-new-payment-method-button',
};

type Props = Pick<ComponentProps<typeof CardPicker>, 'cards' | 'card' | 'select' | 'add' | 'children'>;

/** The choice of the debit card that pays for a top-up. */
export const PaymentSelection = (choice: Props) => (
  <CardPicker
    {...choice}
    label="Payment card"
    testID={`${TEST.PAYMENT_METHOD}-`}
    Card={PaymentMethod}
    AddButton={AddButton}
    addTitle="Add only a debit card. Credit cards are not permitted."
  />
);

const AddButton = ({ onPress }: { onPress: () => void }) => (
  <Button mode="text" size="small" testID={TEST.ADD_NEW_PAYMENT_METHOD_BUTTON} onPress={onPress}>
    Add a new debit card
  </Button>
);
