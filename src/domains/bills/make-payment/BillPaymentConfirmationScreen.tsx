/*
 * Shows the amount and the chosen card for a last check before paying.
 * `useBillPaymentConfirmation` supplies the values and the handlers, so the screen holds no
 * payment state of its own. Pressing the button calls `pay`; while `isPaying` is true the button
 * is disabled and reads "Paying...", which keeps a second press from starting another payment.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { FirstMoment, TextLink } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { Box, Button, Heading, Text } from '@/design-system/second';
import { PaymentMethod } from './PaymentMethod';
import { useBillPaymentConfirmation } from './useBillPaymentConfirmation';

export const TEST = {
  SCREEN: 'BillPaymentConfirmationScreen',
  AMOUNT: 'BillPaymentConfirmationScreenAmount',
  SUBMIT: 'BillPaymentConfirmationScreenSubmit',
};

/** The summary of a payment, which the customer confirms or stops. */
export function BillPaymentConfirmationScreen() {
  const styles = useStyles();
  // `amountInPence` stays a number of pence until it is formatted for display. `goBack` serves the
  // header and `goHome` the link that stops the payment; neither is disabled while `isPaying` is
  // true.
  const { amountInPence, card, isPaying, pay, goBack, goHome } = useBillPaymentConfirmation();
  return (
    <NavigationContainer title="Payment summary" onGoBack={goBack}>
      <Box testID={TEST.SCREEN} style={styles.page}>
        <Text textAlign="center">You are paying</Text>
        <Heading testID={TEST.AMOUNT} size="h2" textAlign="center">
          {formatPenceToPounds(amountInPence)}
        </Heading>
        <Box p="$4" mt="$4" mb="$8" borderRadius="$xl" bg="$purple50" _dark={{ bg: '$darkGrey200' }}>
          <Text textAlign="center">This amount will be credited to your account.</Text>
        </Box>
        <Text highlight mb="$2">
          Paying with
        </Text>
        <BubbleKit.Container.Grouped>
          <BubbleKit.Row.Selection selected>
            <PaymentMethod {...card} selected />
          </BubbleKit.Row.Selection>
        </BubbleKit.Container.Grouped>
        <Box style={styles.actions}>
          <Button testID={TEST.SUBMIT} disabled={isPaying} onPress={pay}>
            {isPaying ? 'Paying...' : 'Pay now'}
          </Button>
          <TextLink textAlign="center" onPress={goHome}>
            Stop and take me back home
          </TextLink>
          <FirstMoment />
        </Box>
      </Box>
    </NavigationContainer>
  );
}

/**
 * `marginTop: 'auto'` pushes the buttons to the bottom, which works only while `flexGrow` lets the
 * page fill the height.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing(2), paddingTop: spacing(4) },
  actions: { marginTop: 'auto', gap: spacing(3), paddingBottom: spacing(1) },
}));
