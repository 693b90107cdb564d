/*
 * Opened by `useWithdrawal` when the refunds cover less than the customer asked for. The button
 * leads to the wallet and not on to the confirmation, so the smaller withdrawal has to be started
 * anew.
 */
import { useRouteParams } from '@/core/navigation';
import { formatPenceToPounds } from '@/components/formatters';
import { Typography } from '@/design-system/first';
import { PartlyIllustration } from '@/design-system/illustrations';
import { MoneyRoutes } from '../routeNames';
import { WithdrawalOutcome } from './WithdrawalOutcome';

export const WithdrawalNoticeTest = {
  Screen: 'WITHDRAW_FUNDS_NOTICE_SCREEN',
  Submit: 'WITHDRAW_FUNDS_NOTICE_SUBMIT',
};

/** Tells the customer that only a part of the amount can be withdrawn automatically. */
export function WithdrawalNotice() {
  // This is the amount that is possible, not the one asked for. Someone who asked for 5,000 pence
  // when 3,000 can be refunded reads 30 pounds here, in the title and in the text.
  const { walletId, amountInPence } = useRouteParams(MoneyRoutes.WithdrawalNotice);
  const amount = formatPenceToPounds(amountInPence);
  return (
    <WithdrawalOutcome
      walletId={walletId}
      picture={<PartlyIllustration />}
      title={`You can withdraw ${amount}`}
      text={
        <>
          <Typography textAlign="center">
            Some of the funds you&apos;re requesting were loaded a long time ago, so we can&apos;t
            automatically withdraw them.
          </Typography>
          <Typography textAlign="center">
            {`But don't worry - you can still withdraw ${amount}. If you need the rest, please call us.`}
          </Typography>
        </>
      }
      button="I understand"
      test={{ Screen: WithdrawalNoticeTest.Screen, Button: WithdrawalNoticeTest.Submit }}
    />
  );
}
