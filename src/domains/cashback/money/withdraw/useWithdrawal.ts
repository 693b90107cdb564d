/*
 * Holds the amount of a withdrawal and, when the customer goes on, asks the server which earlier
 * top-ups can be refunded for it. Refunds that cover the amount lead to the confirmation, smaller
 * ones to the notice, and none or a failed request to the error screen. The input is text in
 * pounds; all comparisons and requests use pence.
 */
import { useState } from 'react';
import { captureException } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { getFirstGqlErrorReason } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { usePromiseState } from '@/components/hooks';
import { isInRange } from '../amount/amountProblem';
import { MoneyRoutes } from '../routeNames';
import {
  CashbackWithdrawFundsComputeRefundDocument,
  type CashbackWithdrawFundsWalletQuery,
} from './withdraw.generated';
import { isWithdrawalFailureReason, MIN_AMOUNT, WithdrawalError } from './withdrawalRules';

/**
 * In pence, so 10 pounds.
 */
const USUAL_AMOUNT = 1000;

export type WithdrawalWallet = NonNullable<CashbackWithdrawFundsWalletQuery['wallet']>;

/** No part of the money can be withdrawn automatically. */
class NoRefundsError extends Error {
  /**
   * Tells this error apart from a plain "Error" in crash reports.
   */
  override name = 'NoRefundsError';
}

/** The amount of a withdrawal, and the cards and accounts that it can go to. */
export function useWithdrawal({ id: walletId, balance: { available: balance } }: WithdrawalWallet) {
  const { navigate, isFocused } = useNavigation();
  const isTyped = useBooleanFlagValue(FeatureId.CASHBACK_FINANCE_INPUT_ENABLED, false);
  // A plain boolean in spite of its name, not a hook. It is sent to the server with the request.
  const useOpenBanking = useBooleanFlagValue(FeatureId.CASHBACK_OPEN_BANKING_TOP_UP, false);
  // `WithdrawFunds` shows the form only from `MIN_AMOUNT` upwards, so the maximum isn't below the
  // minimum at the start.
  const range = { min: MIN_AMOUNT, max: balance };
  // A balance of 5,000 starts the stepper at 10 pounds, one of 700 at 7 pounds. Later balances
  // don't change the amount.
  const [amount, setAmount] = useState(() =>
    isTyped ? '' : formatPenceToPounds(Math.min(USUAL_AMOUNT, range.max), false),
  );
  const isValid = isInRange(amount, range);
  const asked = formatPoundStringToPence(amount);

  // The answer is neither read from the cache nor stored there, so each press gets a fresh one.
  const compute = async () => {
    const { data } = await client.query({
      query: CashbackWithdrawFundsComputeRefundDocument,
      variables: { walletId, amountInPence: asked, useOpenBanking },
      fetchPolicy: 'no-cache',
    });
    const { amountInPence, refunds } = data?.cbcComputeRefund ?? {};
    // A missing answer and an empty list both end here, and `typeOf` turns this error into
    // `Fatal`.
    if (!refunds?.length) throw new NoRefundsError('empty refunds from cbcComputeRefund');
    // Stands in when the server's total is missing or 0: refunds of 600 and 400 make 1,000.
    const sum = refunds.reduce((total, refund) => total + refund.amountInPence, 0);
    return { possible: amountInPence || sum, refunds };
  };

  const [goOn, isComputing] = usePromiseState(async () => {
    // Uses the amount from the time of the press. If the customer has left the screen meanwhile, nothing opens.
    try {
      const { possible, refunds } = await compute();
      if (!isFocused()) return;
      // If 2,000 is asked and 1,500 is possible, the notice opens with 1,500. Equal amounts go on
      // to the confirmation.
      if (possible < asked) navigate(MoneyRoutes.WithdrawalNotice, { walletId, amountInPence: possible });
      else navigate(MoneyRoutes.ConfirmWithdrawFunds, { walletId, withdrawalAmount: asked, refunds });
    } catch (error) {
      // Comes before the focus check, so a failure is reported even if the customer has left.
      captureException(error, {
        tags: { namespace: 'cashback' },
        contexts: { extra: { value: amount, walletId } },
      });
      if (!isFocused()) return;
      navigate(MoneyRoutes.WithdrawFundsError, { walletId, type: typeOf(error) });
    }
  });

  return {
    isTyped,
    amount,
    setAmount,
    range,
    isValid,
    balance,
    balanceAfter: isValid ? balance - asked : balance,
    goOn,
    isComputing,
  };
}

/**
 * A reason that the server gave and the app knows wins. Otherwise empty refunds are `Fatal`, and
 * everything else, such as a lost connection, is `Unknown`.
 */
function typeOf(error: unknown) {
  const reason = getFirstGqlErrorReason(error);
  if (reason && isWithdrawalFailureReason(reason)) return reason;
  return error instanceof NoRefundsError ? WithdrawalError.Fatal : WithdrawalError.Unknown;
}
