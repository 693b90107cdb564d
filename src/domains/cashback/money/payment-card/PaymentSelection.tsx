import { useState } from 'react';
import { ActionSheet } from '@/components/action-sheet';
import { BubbleKit } from '@/components/bubble-kit';
import { Button, Checkbox } from '@/design-system/first';
import { AddPaymentMethod } from './AddPaymentMethod';
import { sortByLast4Digits, toPaymentCard, type PaymentCard } from './paymentCard';
import { PaymentMethod } from './PaymentMethod';

export const TEST = {
  PAYMENT_METHOD: 'payment-method',
  ADD_NEW_PAYMENT_METHOD_BUTTON: 'add-new-payment-method-button',
};

type Props = {
  /** Stored cards. */
  paymentMethods?: readonly PaymentCard[];
  newPaymentMethods?: readonly PaymentCard[];
  selected?: PaymentCard;
  onSelect: (card: PaymentCard) => void;
  /** Without it no card can be added. */
  onAddNewPaymentMethod?: (card: PaymentCard) => void;
  /** Whether a new card will be stored. With `onToggleSaveNew`, the customer can choose. */
  saveNew?: boolean;
  onToggleSaveNew?: (isSaved: boolean) => void;
};

/** The choice of the debit card that pays. */
export function PaymentSelection({
  paymentMethods = [],
  newPaymentMethods = [],
  selected,
  onSelect,
  onAddNewPaymentMethod,
  saveNew = true,
  onToggleSaveNew,
}: Props) {
  const [isAdding, setAdding] = useState(false);
  const cards = [...sortByLast4Digits(paymentMethods), ...newPaymentMethods];
  return (
    <>
      {cards.length > 0 && (
        <BubbleKit.Container.Grouped role="radiogroup" aria-label="Payment card">
          {cards.map((card) => (
            <BubbleKit.Row.Selection
              key={card.id}
              testID={`${TEST.PAYMENT_METHOD}-${card.id}`}
              selected={card.id === selected?.id}
              onPress={() => onSelect(card)}
            >
              <PaymentMethod {...card} />
            </BubbleKit.Row.Selection>
          ))}
        </BubbleKit.Container.Grouped>
      )}
      {selected?.token && onToggleSaveNew && (
        <Checkbox
          label="Save selected card for further payments"
          checked={saveNew}
          onPress={() => onToggleSaveNew(!saveNew)}
          align="flex-start"
          gutterBottom
        />
      )}
      {onAddNewPaymentMethod && (
        <>
          <Button
            mode="text"
            size="small"
            testID={TEST.ADD_NEW_PAYMENT_METHOD_BUTTON}
            onPress={() => setAdding(true)}
          >
            Add a new debit card
          </Button>
          <ActionSheet label="Add a debit card" visible={isAdding} onDismiss={() => setAdding(false)}>
            <AddPaymentMethod
              onCancel={() => setAdding(false)}
              onSubmit={(response) => {
                const card = toPaymentCard(response);
                onAddNewPaymentMethod(card);
                onSelect(card);
                setAdding(false);
              }}
            />
          </ActionSheet>
        </>
      )}
    </>
  );
}
