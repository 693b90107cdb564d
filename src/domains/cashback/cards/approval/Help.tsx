/*
 * Explains to the customer why an approval is asked for, with the shop and the amount from the
 * route's parameters. It offers two ways on: the fraud notice leads to the wallet's cards, and
 * Back returns to the payment. No decision is sent from here.
 */
import { View } from 'react-native';
import { useRouteParams } from '@/core/navigation';
import { useGoBack } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { CardsRoutes } from '../routeNames';
import { FraudNotice } from './FraudNotice';

export const HelpScreenTest = {
  screen: 'TRANSACTION_CHALLENGE_HELP_SCREEN',
  button: 'TRANSACTION_CHALLENGE_HELP_BUTTON',
  suspectFraudButton: 'TRANSACTION_CHALLENGE_HELP_SUSPECT_FRAUD',
};

/** Help for a customer who doesn't recognise a payment. */
export function Help() {
  const styles = useStyles();
  // The amount arrives as text ready for display, such as £12.40, and goes into the sentence
  // unchanged.
  const { challenge, walletId } = useRouteParams(CardsRoutes.AuthorisePaymentHelp);
  const { handleGoBack } = useGoBack();
  return (
    <NavigationContainer title="Payment concerns">
      <View testID={HelpScreenTest.screen} style={styles.page}>
        <View style={styles.text}>
          <Typography>
            You're being asked to authorise an online payment at {challenge.merchantName} for{' '}
            {challenge.amount}. To keep your account secure, your approval is needed to proceed.
          </Typography>
          <FraudNotice walletId={walletId} testID={HelpScreenTest.suspectFraudButton} />
        </View>
        <Button testID={HelpScreenTest.button} onPress={handleGoBack}>
          Back
        </Button>
      </View>
    </NavigationContainer>
  );
}

/**
 * The text grows to fill the spare height, which keeps the Back button at the bottom of the page
 * when the content is short.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, gap: theme.spacing(3), padding: theme.spacing(2) },
  text: { flexGrow: 1, gap: theme.spacing(3) },
}));
