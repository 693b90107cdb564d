/*
 * Explains why a withdrawal can't go ahead, according to the `type` in the route. The type selects
 * the title and text from a table, with a general message for types that aren't in it. It also
 * picks the picture and forms the test id of the text.
 */
import { useRouteParams } from '@/core/navigation';
import { Typography } from '@/design-system/first';
import { EmptyIllustration, ErrorIllustration } from '@/design-system/illustrations';
import { MoneyRoutes } from '../routeNames';
import { WithdrawalError, WithdrawalFailureReason } from './withdrawalRules';
import { WithdrawalOutcome } from './WithdrawalOutcome';

export const WithdrawFundsErrorTest = { Screen: 'WITHDRAW_FUNDS_ERROR_SCREEN', Back: 'BACK' };

/**
 * Partial, because the route may bring a type without an entry. The lookup can then be undefined,
 * and the compiler insists on a fallback.
 */
const copy: Partial<Record<string, { title: string; text: string }>> = {
  [WithdrawalFailureReason.RecentWalletLoad]: {
    title: 'Recent wallet load',
    text: 'A wallet load has recently taken place and therefore a withdrawal cannot be made at the moment. Please try again later.',
  },
  [WithdrawalFailureReason.RefundAlreadyInProgress]: {
    title: 'Withdrawal unavailable',
    text: 'Sorry about the inconvenience, but your previous withdrawal is still in progress. Please give it a little more time before trying a new one.',
  },
  [WithdrawalError.Fatal]: {
    title: 'Unable to withdraw',
    text: "Sorry, we are unable to process the funds you're requesting automatically. Please contact us to withdraw them.",
  },
};

/**
 * Shown for `WithdrawalError.Unknown`, for instance, which has no entry above.
 */
const other = {
  title: 'Unable to withdraw',
  text: 'There was a problem processing your refund. Please try again later.',
};

export function WithdrawFundsError() {
  const { walletId, type } = useRouteParams(MoneyRoutes.WithdrawFundsError);
  const { title, text } = copy[type] ?? other;
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // variable.
  const Picture = type === WithdrawalError.Fatal ? EmptyIllustration : ErrorIllustration;
  return (
    <WithdrawalOutcome
      walletId={walletId}
      picture={<Picture />}
      title={title}
      text={
        <Typography testID={`${type}_ERROR`} textAlign="center">
          {text}
        </Typography>
      }
      button="Back"
      test={{ Screen: WithdrawFundsErrorTest.Screen, Button: WithdrawFundsErrorTest.Back }}
    />
  );
}
