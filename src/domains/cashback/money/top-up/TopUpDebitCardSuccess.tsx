/*
 * Confirms a finished card top-up with the card, the amount and the new balance. Everything shown
 * comes from the route's parameters and nothing is fetched here, so the screen that navigates here
 * must pass correct values. Done leads to the wallet and then asks for an app rating.
 */
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { vibrate } from '@/core/platform/haptics';
import { BubbleKit } from '@/components/bubble-kit';
import { DrawnTick } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { Button, makeDynamicStyles, surfaces } from '@/design-system/first';
import { WalletRoutes } from '../../wallet/routeNames';
import { ActionPage } from '../components/ActionPage';
import { Fact } from '../components/Fact';
import { Outcome } from '../components/Outcome';
import { useAppRating } from '../rating/useAppRating';
import { MoneyRoutes } from '../routeNames';

export const TEST = { SCREEN: 'top-up-success', DONE: 'top-up-success-done' };

export function TopUpDebitCardSuccess() {
  const styles = useStyles();
  // Both money values are in pence and are added up for the new balance: 2500 before and an amount
  // of 1000 show 3500. previousWalletBalance must therefore be the balance without this top-up.
  const { walletId, amount, paymentMethod, previousWalletBalance } = useRouteParams(
    MoneyRoutes.TopUpDebitCardSuccess,
  );
  const { navigate } = useNavigation();
  const { triggerAppReviewPrompt } = useAppRating();
  // The empty list ties the vibration to the screen's appearance, so later renders don't repeat
  // it.
  useEffect(vibrate, []);
  // Navigation comes first and the rating prompt isn't awaited, so a slow prompt doesn't hold the
  // customer on this screen.
  const finish = () => {
    navigate(WalletRoutes.WalletDetails, { walletId });
    void triggerAppReviewPrompt();
  };
  return (
    <SafeAreaView testID={TEST.SCREEN} style={styles.screen}>
      <ActionPage
        actions={
          <Button testID={TEST.DONE} onPress={finish}>
            Done
          </Button>
        }
      >
        <Outcome picture={<DrawnTick />} title="Top up successful!" />
        <BubbleKit.Container.Grouped style={styles.facts}>
          <Fact name="From">
            {`•••• ${paymentMethod.last4Digits}  - Expiry ${dayjs(paymentMethod.expiryDate).format('MM/YY')}`}
          </Fact>
          <Fact name="Amount" isGain>{`+ ${formatPenceToPounds(amount)}`}</Fact>
          <Fact name="Your balance is now">{formatPenceToPounds(previousWalletBalance + amount)}</Fact>
        </BubbleKit.Container.Grouped>
      </ActionPage>
    </SafeAreaView>
  );
}

const useStyles = makeDynamicStyles(() => ({
  screen: { flex: 1, backgroundColor: surfaces.page },
  facts: { backgroundColor: surfaces.raised },
}));
