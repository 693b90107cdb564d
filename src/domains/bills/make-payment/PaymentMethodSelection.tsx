/*
 * Lists the stored cards and the newly added ones as a single radio group, followed by a button
 * for adding another card. It holds no state: the selected id and the tick for saving come in as
 * props, and presses go back out through the callbacks. Which list the selected id belongs to
 * decides whether the save checkbox appears.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { makeStyles, Pressable, Typography, useTheme } from '@/design-system/first';
import { AddMediumIcon } from '@/design-system/icons';
import { Box, Checkbox } from '@/design-system/second';
import type { PaymentMethodType } from '../debit-cards/newPaymentMethods';
import { PaymentMethod } from './PaymentMethod';

/**
 * `PAYMENT_METHOD` is a prefix to which the card's id is added, so the card `card-1` is found as
 * `PAYMENT_METHOD-card-1`.
 */
export const TEST = { PAYMENT_METHOD: 'PAYMENT_METHOD-', ADD: 'add-new-card', SAVE: 'save-new-card' };

type Props = {
  /** The stored cards. */
  paymentMethods: readonly PaymentMethodType[];
  newPaymentMethods: readonly PaymentMethodType[];
  selectedId: string | undefined;
  onSelect: (id: string) => void;
  onAddNewMethodPress: () => void;
  saveNewMethod: boolean;
  onSaveNewMethodPress: (isSaved: boolean) => void;
};

export function PaymentMethodSelection({
  paymentMethods,
  newPaymentMethods,
  selectedId,
  onSelect,
  onAddNewMethodPress,
  saveNewMethod,
  onSaveNewMethodPress,
}: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  // Stored cards come first. The ids serve as React keys and as the selection, so they must be
  // unique across both lists.
  const cards = [...paymentMethods, ...newPaymentMethods];
  // With nothing selected, or with a stored card selected, this is false and the save checkbox
  // isn't rendered.
  const isNewOneSelected = newPaymentMethods.some(({ id }) => id === selectedId);
  return (
    <>
      {cards.length > 0 && (
        <BubbleKit.Container.Grouped role="radiogroup" aria-label="Payment option">
          {cards.map((card) => (
            <PaymentMethod
              key={card.id}
              testID={TEST.PAYMENT_METHOD + card.id}
              selected={card.id === selectedId}
              onPress={() => onSelect(card.id)}
              {...card}
            />
          ))}
          {isNewOneSelected && (
            <Box p="$4">
              <Checkbox
                testID={TEST.SAVE}
                label="Save selected card for further payments"
                checked={saveNewMethod}
                onChange={onSaveNewMethodPress}
              />
            </Box>
          )}
        </BubbleKit.Container.Grouped>
      )}
      <Pressable testID={TEST.ADD} onPress={onAddNewMethodPress} style={styles.add}>
        <AddMediumIcon color={colors.text} />
        <Typography variant="bodyHighlight">Add a new card</Typography>
      </Pressable>
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing(1),
    paddingVertical: spacing(1),
    borderBottomWidth: 2,
    borderBottomColor: colors.accent,
  },
}));
