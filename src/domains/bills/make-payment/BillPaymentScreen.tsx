import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { Alert, Button, Text } from '@/design-system/second';
import { CurrencyTextInput } from './CurrencyTextInput';
import { PaymentMethodSelection } from './PaymentMethodSelection';
import { useBillPayment } from './useBillPayment';

export const TEST = { AMOUNT: 'payment-amount', SUBMIT: 'review-summary' };

/** The first step of a payment: the amount and the card. */
export function BillPaymentScreen() {
  const styles = useStyles();
  const form = useBillPayment();
  return (
    <NavigationContainer title="Make a payment" contentStyle={styles.page}>
      {form.isPaidByBank && (
        <Alert text="Your bank pays your bills by Direct Debit. You only need to pay here if a payment didn’t go through." />
      )}
      <CurrencyTextInput
        testID={TEST.AMOUNT}
        label="Payment amount:"
        value={form.amount ?? ''}
        onChangeText={form.changeAmount}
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
          <PaymentMethodSelection
            paymentMethods={form.storedCards.data?.bills?.paymentMethods ?? []}
            newPaymentMethods={form.newCards}
            selectedId={form.selectedId}
            onSelect={form.select}
            onAddNewMethodPress={form.addCard}
            saveNewMethod={form.saveNewMethod}
            onSaveNewMethodPress={form.setSaveNewMethod}
          />
        </ResponseHandler>
      </View>
      <Button testID={TEST.SUBMIT} disabled={!form.canReview} onPress={form.review}>
        Review summary
      </Button>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing(2), gap: spacing(1) },
  cards: { flexGrow: 1, marginVertical: spacing(3) },
}));
