/*
 * Fits the shared `CardPicker` to top-ups: the caller brings the cards, the selection and the
 * callbacks, and this module the texts, the card row and the button.
 */
import type { ComponentProps } from 'react';
import { CardPicker } from '@/components/payments';
import { Button } from '@/design-system/first';
import { SavedCard } from './SavedCard';

type Props = Pick<ComponentProps<typeof CardPicker>, 'cards' | 'card' | 'select' | 'add' | 'children'>;

/** The choice of the debit card that pays for a top-up. */
export const PaymentSelection = (choice: Props) => (
  <CardPicker
    {...choice}
    label="Payment card"
    testID="payment-method-"
    Card={SavedCard}
    AddButton={AddButton}
    addTitle="Add only a debit card. Credit cards are not permitted."
  />
);

/**
 * Declared at module level, so it stays the same component between renders and isn't mounted anew.
 */
const AddButton = ({ onPress }: { onPress: () => void }) => (
  <Button mode="text" size="small" testID="add-new-payment-method-button" onPress={onPress}>
    Add a new debit card
  </Button>
);
