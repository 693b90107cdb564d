import { useState, type ComponentType, type ReactNode } from 'react';
import { BubbleKit } from '@/components/bubble-kit';
import { NewCardSheet } from './NewCardSheet';
import { isExpired, type PaymentCard, type useCardChoice } from './paymentCard';

type Props = Pick<ReturnType<typeof useCardChoice>, 'cards' | 'card' | 'select'> & {
  /** Without it no card can be added. */
  add?: (card: PaymentCard) => void;
  /** The name of the list for screen readers. */
  label: string;
  /** The start of each row's test id. The card's id follows. */
  testID: string;
  Card: ComponentType<PaymentCard & { selected: boolean }>;
  /** Shown as the last row of the list. */
  lastRow?: ReactNode;
  /** Shown below the list. */
  children?: ReactNode;
  AddButton: ComponentType<{ onPress: () => void }>;
  /** The title of the form for a new card. */
  addTitle: string;
};

/** The choice of the debit card that pays. An expired card can't be chosen. */
export function CardPicker({
  cards,
  card: selected,
  select,
  add,
  label,
  testID,
  Card,
  lastRow,
  children,
  AddButton,
  addTitle,
}: Props) {
  const [isAdding, setAdding] = useState(false);
  return (
    <>
      {cards.length > 0 && (
        <BubbleKit.Container.Grouped role="radiogroup" aria-label={label}>
          {cards.map((card) => (
            <BubbleKit.Row.Selection
              key={card.id}
              testID={testID + card.id}
              selected={card.id === selected?.id}
              disabled={isExpired(card)}
              aria-disabled={isExpired(card)}
              onPress={() => select(card)}
            >
              <Card {...card} selected={card.id === selected?.id} />
            </BubbleKit.Row.Selection>
          ))}
          {lastRow}
        </BubbleKit.Container.Grouped>
      )}
      {children}
      {add && <AddButton onPress={() => setAdding(true)} />}
      {add && isAdding && (
        <NewCardSheet
          title={addTitle}
          onClose={() => setAdding(false)}
          onAdded={(card) => {
            add(card);
            select(card);
            setAdding(false);
          }}
        />
      )}
    </>
  );
}
