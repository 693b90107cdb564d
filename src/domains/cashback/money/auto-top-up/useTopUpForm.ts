/*
 * Holds the fields of the top-up form and derives a complete order from them. Amount and threshold
 * stay as pound strings for the inputs and are converted to pence on each render. `order` is
 * undefined until the fields that matter for the kind are valid and a card is chosen, so callers
 * can use it as the test for submitting.
 */
import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { useCardChoice, type PaymentCard } from '@/components/payments';
import { isInRange } from '../amount/amountProblem';
import {
  AUTO_TOPUP_MAX_AMOUNT,
  AUTO_TOPUP_MIN_AMOUNT,
  BELOW_BALANCE_MIN_AMOUNT,
  LOW_BALANCE,
  type Kind,
} from './kinds';

export const AMOUNTS = { min: AUTO_TOPUP_MIN_AMOUNT, max: AUTO_TOPUP_MAX_AMOUNT };
export const THRESHOLDS = { min: BELOW_BALANCE_MIN_AMOUNT, max: AUTO_TOPUP_MAX_AMOUNT };

/** The top-up to create, with amounts in pence. It has either a threshold or a day. */
export type AutoTopUpOrder = {
  amountInPence: number;
  threshold?: number;
  dayNumber?: number;
  card: PaymentCard;
};

/** The state of the form. It is kept during the bank's check and after a failure, and begins with the `last` order. */
export function useTopUpForm(kind: Kind, storedCards: readonly PaymentCard[], last?: AutoTopUpOrder) {
  const hasFreeText = useBooleanFlagValue(FeatureId.CASHBACK_FINANCE_INPUT_ENABLED, false);
  // The low-balance form doesn't offer free typing, whatever the flag says.
  const isTyped = hasFreeText && kind !== LOW_BALANCE;
  // An earlier order restores its amount. Without one, a typed field begins empty and the other
  // form at 20,000 pence, which is £200.
  const [amount, setAmount] = useState(
    isTyped && !last ? '' : formatPenceToPounds(last?.amountInPence ?? 20_000, false),
  );
  // Begins at £50 unless an earlier order has a threshold.
  const [threshold, setThreshold] = useState(formatPenceToPounds(last?.threshold ?? 5000, false));
  const [dayNumber, setDayNumber] = useState(last?.dayNumber);
  // A card with a token was newly added, so it is put back among the new cards, where `firstId`
  // can select it again.
  const newCards = useState(last?.card.token ? [last.card] : []);
  const choice = useCardChoice(storedCards, newCards, { firstId: last?.card.id });

  const isAmountValid = isInRange(amount, AMOUNTS);
  const isThresholdValid = isInRange(threshold, THRESHOLDS);
  const amountInPence = formatPoundStringToPence(amount);
  const getOrder = (): AutoTopUpOrder | undefined => {
    const { card } = choice;
    if (!isAmountValid || !card) return undefined;
    // The threshold counts only for this kind. With a card chosen and the defaults untouched, the
    // order has 20,000 pence as amount and 5000 as threshold.
    if (kind === LOW_BALANCE) {
      return isThresholdValid
        ? { amountInPence, threshold: formatPoundStringToPence(threshold), card }
        : undefined;
    }
    // No day is chosen at first, so a scheduled order stays undefined until the customer picks
    // one.
    return dayNumber === undefined ? undefined : { amountInPence, dayNumber, card };
  };
  return {
    isTyped,
    amount,
    setAmount,
    isAmountValid,
    amountInPence,
    threshold,
    setThreshold,
    isThresholdValid,
    dayNumber,
    setDayNumber,
    choice,
    order: getOrder(),
  };
}
