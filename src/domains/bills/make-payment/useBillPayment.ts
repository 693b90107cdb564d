import { useAtom } from 'jotai';
import { useState } from 'react';
import { PaymentMethod } from '@/core/graphql/schema.generated';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import {
  convertPenceToPounds,
  formatPenceToPounds,
  formatPoundStringToPence,
  formatPoundStringToPenceWithNegative,
} from '@/components/formatters';
import { isFirstLoad, useRefreshOnFocus } from '@/components/hooks';
import { toExpiryDate, useCardChoice, type PaymentCard } from '@/components/payments';
import { useTrackBillPaymentAmountSelected, useTrackNewPaymentCardAdded } from '../analytics';
import { useGetDueBalanceQuery } from '../billing.generated';
import { useGetBilledPaymentMethod } from '../list/useGetBilledPaymentMethod';
import { BillsRoutes } from '../routeNames';
import { newPaymentMethodsAtom, PAYMENT_TYPES } from './billPayment';
import { useGetBillsPaymentMethodsQuery, type GetBillsPaymentMethodsQuery } from './pay.generated';

/** Limits of a payment, in pence. */
const LEAST = 500;
const MOST = 200_000;

/** The error message for an amount, if it has an error. The amount is undefined until there is one. */
export function getAmountProblem(amount: string | undefined) {
  if (amount === undefined) return 'Please enter the amount';
  const pence = formatPoundStringToPence(amount);
  if (amount === '' || Number.isNaN(pence)) return 'Please enter valid amount';
  if (pence < LEAST) return 'Please enter amount greater than £5';
  if (pence > MOST) return 'Please enter amount lower than £2000';
  return undefined;
}

/** The cached balance may be outdated after a new bill or a payment. */
const newest = { fetchPolicy: 'cache-and-network' } as const;

/**
 * The due amount in pence: the amount that the form was opened with, or the balance if it is smaller by now. Undefined for
 * a credit.
 */
function useAmountDue(amount = 0) {
  const { accountId } = useAccount();
  const { paymentMethods, currentPaymentMethod, billedPaymentMethod } = useGetBilledPaymentMethod(newest);
  const dueBalance = useGetDueBalanceQuery({
    ...newest,
    variables: { id: accountId },
    skip: !accountId,
  });
  // The customer may pay the bill elsewhere while the form is open.
  useRefreshOnFocus(paymentMethods, dueBalance);
  const balance = formatPoundStringToPenceWithNegative(
    dueBalance.data?.finance?.account?.dueBalance?.value ?? '',
  );
  const due = amount > 0 && !(balance < amount) ? amount : balance;
  // With a Direct Debit the bank pays the balance, so the form doesn't suggest it. A bill from before the Direct Debit
  // is left to the customer.
  const isPaidByBank =
    amount === 0 &&
    billedPaymentMethod === PaymentMethod.PaymentMethodDirectDebit &&
    currentPaymentMethod === billedPaymentMethod;
  return { due: due > 0 ? due : undefined, isPaidByBank, dueBalance };
}

const toPaymentCards = (data: GetBillsPaymentMethodsQuery | undefined) =>
  (data?.bills?.paymentMethods ?? []).map(({ id, scheme, lastFourDigits, expiry }) => ({
    id,
    scheme,
    fingerprint: '',
    last4Digits: lastFourDigits,
    expiryDate: toExpiryDate(expiry),
  }));

export function useBillPayment() {
  const { navigate } = useNavigation();
  const { amountInPence, navigateToHomeOnSuccess } = useRouteParams(BillsRoutes.PaymentForm);
  const { due, isPaidByBank, dueBalance } = useAmountDue(amountInPence);
  const storedCards = useGetBillsPaymentMethodsQuery();
  // The cashback wallet may have added or removed a card.
  useRefreshOnFocus(storedCards);
  const choice = useCardChoice(toPaymentCards(storedCards.data), useAtom(newPaymentMethodsAtom));
  const trackAdded = useTrackNewPaymentCardAdded();
  const trackAmount = useTrackBillPaymentAmountSelected();

  // A typed amount wins over a balance that loads later.
  const [typed, setTyped] = useState<string>();
  const [isLeft, setLeft] = useState(false);

  const prefilled = due === undefined || isPaidByBank ? undefined : formatPenceToPounds(due, false, 2, '');
  const amount = typed ?? prefilled;
  const problem = getAmountProblem(amount);
  const isPrefilled = typed === undefined && prefilled !== undefined;

  const { card, isSaved } = choice;
  const getPaymentType = () => {
    if (!card?.token) return PAYMENT_TYPES.SAVED;
    return isSaved ? PAYMENT_TYPES.STORE : PAYMENT_TYPES.ONE_OFF;
  };

  return {
    amount,
    changeAmount: setTyped,
    leaveAmount: () => setLeft(true),
    error: isLeft || isPrefilled ? problem : undefined,
    due,
    isPaidByBank,
    /** The cards wait for the total due above them, which would move them. */
    cardsAnswer: isFirstLoad(dueBalance) ? dueBalance : storedCards,
    choice: {
      ...choice,
      add(added: PaymentCard) {
        choice.add(added);
        trackAdded();
      },
    },
    canReview: !problem && card !== undefined,
    review() {
      if (!card) return;
      const pence = formatPoundStringToPence(amount);
      trackAmount({ payment_amount: convertPenceToPounds(pence) });
      const order = { amountInPence: pence, card, paymentType: getPaymentType() };
      navigate(BillsRoutes.PaymentConfirmation, { ...order, navigateToHomeOnSuccess });
    },
  };
}
