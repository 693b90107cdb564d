import { useState } from 'react';
import { ActionSheet } from '@/components/action-sheet';
import { BubbleKit } from '@/components/bubble-kit';
import { Button, Checkbox } from '@/design-system/first';
import { AddPaymentMethod } from './AddPaymentMethod';
import { sortByLast4Digits, toPaymentCard, type PaymentCard } from './cards';
import { PaymentMethod } from './PaymentMethod';

export const TEST = {
  PAYMENT_METHOD: 'payment-method',
  ADD_NEW_PAYMENT_METHOD_BUTTON: 'add-new-payment-method-button',
};

type Props = {
  /** Stored ones. */
  paymentMethods?: readonly PaymentCard[];
  newPaymentMethods?: readonly PaymentCard[];
  selected?: PaymentCard;
  onSelect: (card: PaymentCard) => void;
  /** Without it no card can be added. */
  onAddNewPaymentMethod?: (card: PaymentCard) => void;
  /** Whether a card that was added will be stored. The customer is asked if there is `onToggleSaveNew`. */
  saveNew?: boolean;
  onToggleSaveNew?: (isSaved: boolean) => void;
};

/** The debit card that is to pay. */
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
          <ActionSheet
            label="Add a debit card"
            hasFields
            visible={isAdding}
            onDismiss={() => setAdding(false)}
          >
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
