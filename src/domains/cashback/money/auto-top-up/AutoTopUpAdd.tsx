/*
 * Shows a menu from which the customer picks the kind of automatic top-up to set up. The wallet's
 * id comes in as a route parameter and is passed on to whichever screen opens next, so the choice
 * itself lives only in the route. Nothing is saved here.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { Button } from '@/design-system/first';
import { WalletRoutes } from '../../wallet/routeNames';
import { ActionPage } from '../components/ActionPage';
import { MoneyRoutes } from '../routeNames';

export const TEST = {
  SCREEN: 'auto-top-up-add-screen',
  WEEKLY: 'auto-top-up-add-weekly',
  MONTHLY: 'auto-top-up-add-monthly',
  LOW_BALANCE: 'auto-top-up-add-low-balance',
  CANCEL: 'auto-top-up-add',
};

const { Container, Row } = BubbleKit;

/** The choice between a weekly, a monthly and a low balance top-up. */
export function AutoTopUpAdd() {
  // Every way out of this screen, Cancel included, needs this id, because the target routes are
  // opened with it.
  const { walletId } = useRouteParams(MoneyRoutes.AutoTopUpAdd);
  // Cancel navigates to the wallet's settings by name instead of going back, so it ends there
  // whichever screen led here.
  const { navigate } = useNavigation();
  return (
    <NavigationContainer title="Schedule auto top up" scrollable={false}>
      <ActionPage
        testID={TEST.SCREEN}
        actions={
          <Button
            type="secondary"
            testID={TEST.CANCEL}
            onPress={() => navigate(WalletRoutes.Settings, { walletId })}
          >
            Cancel
          </Button>
        }
      >
        <Container.Grouped>
          <Row.Navigate
            testID={TEST.WEEKLY}
            title="Schedule weekly"
            onPress={() => navigate(MoneyRoutes.AutoTopUpWeekly, { walletId })}
          />
          <Row.Navigate
            testID={TEST.MONTHLY}
            title="Schedule monthly"
            onPress={() => navigate(MoneyRoutes.AutoTopUpMonthly, { walletId })}
          />
          <Row.Navigate
            testID={TEST.LOW_BALANCE}
            title="When below balance"
            subtitle="Automatically top up on low balance"
            onPress={() => navigate(MoneyRoutes.BelowBalanceTopUp, { walletId })}
          />
        </Container.Grouped>
      </ActionPage>
    </NavigationContainer>
  );
}
