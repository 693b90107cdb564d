/*
 * Lets the customer enter an amount and pick or add a card, then go on to the summary.
 * `useBillPayment` owns the form: the field reports its changes and its loss of focus to it, and
 * the hook returns the error and decides through `canReview` whether the button works. The card
 * picker sits inside `ResponseHandler`, which is given the answer for the cards, while the amount
 * field and the button stay outside it.
 */
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { AmountField, CardPicker } from '@/components/payments';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles, Pressable, Typography, useTheme } from '@/design-system/first';
import { AddMediumIcon, PoundIcon } from '@/design-system/icons';
import { Alert, Box, Button, Checkbox, Text } from '@/design-system/second';
import { useTrackAddNewPaymentCardClicked } from '../analytics';
import { PaymentMethod } from './PaymentMethod';
import { useBillPayment } from './useBillPayment';

export const TEST = {
  AMOUNT: 'payment-amount',
  PAYMENT_METHOD: 'PAYMENT_METHOD-',
  ADD: 'add-new-card',
  SAVE: 'save-new-card',
  SUBMIT: 'review-summary',
};

/** The first step of a payment: the amount and the card. */
export function BillPaymentScreen() {
  const styles = useStyles();
  const { colors } = useTheme();
  // An undefined `amount` becomes an empty string, so the field stays controlled. `due` is
  // compared with `undefined`, so a balance of 0 still shows its line.
  const form = useBillPayment();
  // Spread into `CardPicker` and also read here: the checkbox for saving appears only when the
  // selected card has a `token`.
  const { choice } = form;
  return (
    <NavigationContainer title="Make a payment" contentStyle={styles.page}>
      {form.isPaidByBank && (
        <Alert text="Your bank pays your bills by Direct Debit. You only need to pay here if a payment didn’t go through." />
      )}
      <AmountField
        testID={TEST.AMOUNT}
        label="Payment amount:"
        left={<PoundIcon size={20} color={colors.text} />}
        inputStyle={styles.amount}
        returnKeyType="next"
        value={form.amount ?? ''}
        onChange={form.changeAmount}
        hint="From £5 to £2000"
        onBlur={form.leaveAmount}
        error={form.error}
      />
      {form.due !== undefined && <Text>Total due: {formatPenceToPounds(form.due)}</Text>}
      <View style={styles.cards}>
        <Text highlight mb="$4">
          Select your payment option:
        </Text>
        <ResponseHandler data={form.cardsAnswer}>
          <CardPicker
            {...choice}
            label="Payment option"
            testID={TEST.PAYMENT_METHOD}
            Card={PaymentMethod}
            lastRow={
              choice.card?.token && (
                <Box p="$4">
                  <Checkbox
                    testID={TEST.SAVE}
                    label="Save selected card for further payments"
                    checked={choice.isSaved}
                    onChange={choice.setSaved}
                  />
                </Box>
              )
            }
            AddButton={AddButton}
            addTitle="Add debit card"
          />
        </ResponseHandler>
      </View>
      <Button testID={TEST.SUBMIT} disabled={!form.canReview} onPress={form.review}>
        Review summary
      </Button>
    </NavigationContainer>
  );
}

/**
 * Passed to `CardPicker` as a component, so it stays at module level: defined inside the screen it
 * would be a new type at each render, and React would mount it again.
 */
function AddButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const track = useTrackAddNewPaymentCardClicked();
  // Records the click first, then hands over to the picker's own `onPress`.
  const open = () => {
    track();
    onPress();
  };
  return (
    <Pressable testID={TEST.ADD} onPress={open} style={styles.add}>
      <AddMediumIcon color={colors.text} />
      <Typography variant="bodyHighlight">Add a new card</Typography>
    </Pressable>
  );
}

/**
 * Shared by the screen and `AddButton`. `flexGrow` on `cards` takes up spare height, which keeps
 * the submit button below it at the end of the page.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { padding: spacing(2), gap: spacing(1) },
  amount: { fontFamily: 'WorkSans-SemiBold', fontSize: 20 },
  cards: { flexGrow: 1, marginVertical: spacing(3) },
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
