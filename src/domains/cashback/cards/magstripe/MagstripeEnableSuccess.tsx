/*
 * Confirms that swipe and manual entry payments are enabled and asks the customer to pay again.
 * The setting has already been saved when useMagstripe navigates here, so this screen changes
 * nothing itself; it vibrates once and leads back to the wallet.
 */
import { useEffect } from 'react';
import { useRouteParams } from '@/core/navigation';
import { vibrate } from '@/core/platform/haptics';
import { useNavigateOnPress } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button, Card, makeStyles, Typography } from '@/design-system/first';
import { SuccessIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';

export const MagstripeEnableSuccessScreenTest = {
  screen: 'action-magstripe-enabled-success-screen',
  done: 'action-magstripe-enabled-success-done',
};

export function MagstripeEnableSuccess() {
  const styles = useStyles();
  const { walletId } = useRouteParams(CardsRoutes.MagstripeEnableSuccess);
  // Uses the walletId from the route, the same one with which useMagstripe returned to the
  // wallet's details before opening this screen.
  const finish = useNavigateOnPress(WalletRoutes.WalletDetails, { walletId });
  // React treats whatever an effect returns as its cleanup, so vibrate has to return nothing or a
  // function. The empty list keeps later renders from vibrating again.
  useEffect(vibrate, []);
  // The 24 hours are fixed text, not a value from the API, so they must be kept in step with how
  // long the setting lasts.
  return (
    <MessageScreen
      testID={MagstripeEnableSuccessScreenTest.screen}
      picture={SuccessIllustration}
      title="Retry your payment"
      text={
        <>
          <Card style={styles.card}>
            <Typography textAlign="center" gutterBottom>
              Swipe and manual entry payments are now enabled for the next 24 hours.
            </Typography>
            <Typography variant="bodyHighlight" textAlign="center">
              Please try making your payment again.
            </Typography>
          </Card>
          <Typography textAlign="center">
            Remember: You can enable swipe and manual entry payments at any time in your card's security
            settings in the app.
          </Typography>
        </>
      }
    >
      <Button testID={MagstripeEnableSuccessScreenTest.done} onPress={finish}>
        Done
      </Button>
    </MessageScreen>
  );
}

const useStyles = makeStyles((theme) => ({ card: { marginVertical: theme.spacing(1) } }));
