/*
 * Fetches a wallet for a top-up, works out the range its allowance permits and holds the amount
 * being entered. The amount is kept as text in pounds, while the range, the balances and the
 * route's amount are in pence. The text is converted and checked on each render, so validity and
 * the new balance follow every change. Going on leads to the choice of a method or straight to the
 * card, depending on a flag.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { useRefreshOnFocus } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { isInRange } from '../amount/amountProblem';
import { useTrackCashbackTopupPageViewed } from '../analytics';
import { MoneyRoutes } from '../routeNames';
import { useTopUpStatusLogging } from '../three-d-secure/topUpLog';
import { useCashbackTopUpWalletQuery, type CashbackTopUpWalletQuery } from './topUp.generated';

/**
 * In pence, so 100 pounds.
 */
const USUAL_AMOUNT = 10_000;

export type TopUpWalletRecord = NonNullable<CashbackTopUpWalletQuery['wallet']>;

/** The wallet's balance and top-up limits, fetched at each visit. */
export function useTopUpWallet(walletId: string) {
  const result = useCashbackTopUpWalletQuery({
    variables: { walletId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  return result;
}

/** The allowed amounts in pence. Without a minimum in the response, it is one penny. */
export function rangeOf({ topUpAllowance }: TopUpWalletRecord) {
  // A wallet without an allowance gets 0 for both limits. The range is then 1 to 0, which counts
  // as a reached limit.
  const { minAmount = 0, maxAmount = 0 } = topUpAllowance ?? {};
  const range = { min: minAmount || 1, max: maxAmount };
  // A minimum of 500 with a maximum of 300 leaves no amount to choose, so the limit is reached.
  // With 500 for both, exactly one amount is left.
  return { range, isLimitReached: range.max < range.min };
}

/** The amount of a top-up. A refresh of the wallet doesn't change what the customer has typed. */
export function useTopUpAmount(wallet: TopUpWalletRecord, hasUsualAmount: boolean) {
  const { navigate } = useNavigation();
  const hasOpenBanking = useBooleanFlagValue(FeatureId.CASHBACK_OPEN_BANKING_TOP_UP, false);
  const { range } = rangeOf(wallet);
  const balance = wallet.balance.available;
  // The initial function runs once, at mount. A maximum of 4,000 starts the field at 40 pounds,
  // and one of 25,000 at 100 pounds.
  const [amount, setAmount] = useState(() =>
    hasUsualAmount ? formatPenceToPounds(Math.min(range.max, USUAL_AMOUNT), false) : '',
  );
  // Converted even when the text isn't a valid amount, so use it only after checking `isValid`.
  const pence = formatPoundStringToPence(amount);
  const isValid = isInRange(amount, range);

  useTopUpStatusLogging('READY');
  const track = useTrackCashbackTopupPageViewed();
  const enter = useEffectEvent(() =>
    track({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: wallet.id })] }),
  );
  useEffect(() => void enter(), []);

  // With a balance of 2,500 and a valid 1,000, `balanceAfter` is 3,500. While the amount is
  // invalid, it equals the balance.
  return {
    amount,
    setAmount,
    range,
    isValid,
    balance,
    balanceAfter: balance + (isValid ? pence : 0),
    // Checks again, so that a call from elsewhere than a disabled button can't pass on an invalid
    // amount.
    goOn() {
      if (!isValid) return;
      const route = hasOpenBanking ? MoneyRoutes.TopUpMethod : MoneyRoutes.TopUpDebitCard;
      navigate(route, { walletId: wallet.id, amount: pence });
    },
  };
}
