import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { formatPoundStringToPence } from '@/components/formatters';
import { isInRange } from '../amount/amountProblem';
import { addNewCard, type PaymentCard } from '../payment-card/paymentCard';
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

/** The state of the form. It is kept during the bank's check and after a failure. */
export function useTopUpForm(kind: Kind) {
  const hasFreeText = useBooleanFlagValue(FeatureId.CASHBACK_FINANCE_INPUT_ENABLED, false);
  const isTyped = hasFreeText && kind !== LOW_BALANCE;
  const [amount, setAmount] = useState(isTyped ? '' : '200.00');
  const [threshold, setThreshold] = useState('50.00');
  const [dayNumber, setDayNumber] = useState<number>();
  const [card, setCard] = useState<PaymentCard>();
  const [newCards, setNewCards] = useState<PaymentCard[]>([]);

  const isAmountValid = isInRange(amount, AMOUNTS);
  const isThresholdValid = isInRange(threshold, THRESHOLDS);
  const amountInPence = formatPoundStringToPence(amount);
  const getOrder = (): AutoTopUpOrder | undefined => {
    if (!isAmountValid || !card) return undefined;
    if (kind === LOW_BALANCE) {
      return isThresholdValid
        ? { amountInPence, threshold: formatPoundStringToPence(threshold), card }
        : undefined;
    }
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
    card,
    setCard,
    newCards,
    addCard: (added: PaymentCard) => setNewCards((known) => addNewCard(known, added)),
    order: getOrder(),
  };
}
