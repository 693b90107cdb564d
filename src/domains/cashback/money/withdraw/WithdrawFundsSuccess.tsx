/*
 * Confirms a finished withdrawal and repeats its amount. It reloads nothing itself, and its texts
 * prepare the customer for a balance and a transactions list that lag behind.
 */
import { useEffect } from 'react';
import { useRouteParams } from '@/core/navigation';
import { vibrate } from '@/core/platform/haptics';
import { BubbleKit } from '@/components/bubble-kit';
import { DrawnTick } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { Alert, Typography } from '@/design-system/first';
import { Fact } from '../components/Fact';
import { MoneyRoutes } from '../routeNames';
import { WithdrawalOutcome } from './WithdrawalOutcome';

export const WithdrawFundsSuccessTest = {
  Screen: 'WITHDRAW_FUNDS_SUCCESS_SCREEN',
  Submit: 'WITHDRAW_FUNDS_SUCCESS_SUBMIT',
};

export function WithdrawFundsSuccess() {
  // The amount is in pence and comes from the route, so it stays the same whatever the wallet's
  // balance does.
  const { walletId, amountInPence } = useRouteParams(MoneyRoutes.WithdrawFundsSuccess);
  // The empty list makes this run at mount and not on later renders. React takes whatever an
  // effect returns for a cleanup, so `vibrate` must return nothing or a function.
  useEffect(vibrate, []);
  return (
    <WithdrawalOutcome
      walletId={walletId}
      picture={<DrawnTick />}
      title="Withdrawal successful!"
      text={<Typography textAlign="center">Your balance will be updated shortly.</Typography>}
      button="Finish"
      test={{ Screen: WithdrawFundsSuccessTest.Screen, Button: WithdrawFundsSuccessTest.Submit }}
    >
      <BubbleKit.Container.Grouped>
        <Fact name="Withdrawal amount">{formatPenceToPounds(amountInPence)}</Fact>
      </BubbleKit.Container.Grouped>
      <Alert>There may be a slight delay before your withdrawal appears in your transactions list.</Alert>
    </WithdrawalOutcome>
  );
}
