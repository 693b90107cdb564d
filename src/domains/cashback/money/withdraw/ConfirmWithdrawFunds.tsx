/*
 * Shows the amount of a withdrawal and where the money goes, and starts it on a press. The amount,
 * the refunds and the action come from `useConfirmWithdrawal`, which takes them from the route, so
 * this screen fetches nothing itself. While the withdrawal runs, the button is disabled and its
 * label says so.
 */
import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { FirstMoment } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { Alert, Button, Typography } from '@/design-system/first';
import { ActionPage } from '../components/ActionPage';
import { RefundRow } from './RefundRow';
import { useConfirmWithdrawal } from './useConfirmWithdrawal';
import { getGroupedRefunds } from './withdrawalRules';

export const ConfirmWithdrawFundsTest = { Screen: 'CONFIRMATION_SCREEN', Submit: 'CONFIRMATION_SUBMIT' };

/** Shows the cards and bank accounts that a withdrawal goes to, and asks for confirmation. */
export function ConfirmWithdrawFunds() {
  // The refunds are grouped for display only; `withdraw` sends the list just as the route brought
  // it. The rows use `topupId` as their key, so no two groups may share one.
  const { withdrawalAmount, refunds, isRunning, withdraw } = useConfirmWithdrawal();
  // Formatted once from pence, so the headline and the button can't show different amounts: 1,000
  // appears as 10 pounds in both.
  const amount = formatPenceToPounds(withdrawalAmount);
  return (
    <NavigationContainer title="Withdraw" scrollable={false}>
      <ActionPage
        testID={ConfirmWithdrawFundsTest.Screen}
        actions={
          <>
            <Button testID={ConfirmWithdrawFundsTest.Submit} disabled={isRunning} onPress={withdraw}>
              {isRunning ? 'Processing withdrawal...' : `Withdraw ${amount}`}
            </Button>
            <FirstMoment />
          </>
        }
      >
        <View>
          <Typography variant="bodyHighlight">Amount</Typography>
          <Typography variant="h1">{amount}</Typography>
        </View>
        <Typography variant="bodyHighlight">To</Typography>
        <BubbleKit.Container.Grouped>
          {getGroupedRefunds(refunds).map((refund) => (
            <RefundRow key={refund.topupId} refund={refund} />
          ))}
        </BubbleKit.Container.Grouped>
        <Alert>
          To keep your money safe, withdrawals will always be sent to your previously used top-up sources.
        </Alert>
      </ActionPage>
    </NavigationContainer>
  );
}
