/*
 * Confirms a top-up by bank transfer, using only the wallet id and amount from the route's
 * parameters. The page view is tracked once when the screen appears. Both ways out, the header's
 * back action and the button, lead to the wallet's details.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { DrawnTick } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, Typography } from '@/design-system/first';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import { useTrackCashbackTopupSuccessPageViewed } from '../analytics';
import { ActionPage } from '../components/ActionPage';
import { Fact } from '../components/Fact';
import { Outcome } from '../components/Outcome';
import { MoneyRoutes } from '../routeNames';

export const TEST = { DONE: 'top-up-open-banking-done' };

export function TopUpOpenBankingSuccess() {
  // The amount is in pence, so 2500 is shown as £25.00.
  const { walletId, amount } = useRouteParams(MoneyRoutes.TopUpOpenBankingSuccess);
  const { popTo } = useNavigation();
  const track = useTrackCashbackTopupSuccessPageViewed();
  const enter = useEffectEvent(() =>
    track(
      { topup_method: 'OPEN_BANKING' },
      { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] },
    ),
  );
  // The empty dependency list keeps this to one event per mount, and the effect event still reads
  // the current wallet id and tracker.
  useEffect(() => void enter(), []);
  // Going back must not return to a checkout that is finished, so this pops to the wallet instead
  // of the previous screen.
  const finish = () => popTo(WalletRoutes.WalletDetails, { walletId });
  return (
    <NavigationContainer title="Top up" scrollable={false} onGoBack={finish}>
      <ActionPage
        actions={
          <Button testID={TEST.DONE} onPress={finish}>
            Finish
          </Button>
        }
      >
        <Outcome picture={<DrawnTick />} title="Top-up successful!">
          <Typography textAlign="center">Your balance will be updated shortly.</Typography>
        </Outcome>
        <BubbleKit.Container.Grouped>
          <Fact name="Top-up amount">{formatPenceToPounds(amount)}</Fact>
        </BubbleKit.Container.Grouped>
      </ActionPage>
    </NavigationContainer>
  );
}
