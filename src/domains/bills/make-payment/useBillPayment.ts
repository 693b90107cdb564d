import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { PaymentMethod } from '@/core/graphql/schema.generated';
import { Callbacks, useNavigation, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state/store';
import { useAccount } from '@/core/session/state/account';
import {
  convertPenceToPounds,
  formatPenceToPounds,
  formatPoundStringToPence,
  formatPoundStringToPenceWithNegative,
} from '@/components/formatters';
import { isFirstLoad, useRefreshOnFocus } from '@/components/hooks';
import { useTrackAddNewPaymentCardClicked, useTrackBillPaymentAmountSelected } from '../analytics';
import { useGetDueBalanceQuery } from '../billing.generated';
import { newPaymentMethodsAtom } from '../debit-cards/newPaymentMethods';
import { useGetBillsPaymentMethodsQuery } from '../debit-cards/paymentMethods.generated';
import { useGetBilledPaymentMethod } from '../list/useGetBilledPaymentMethod';
import { BillsRoutes } from '../routeNames';
import { getAmountProblem, readAmount } from './amount';
import { PAYMENT_TYPES } from './paymentTypes';

/** The cached balance may be outdated after a new bill or a payment. */
const newest = { fetchPolicy: 'cache-and-network' } as const;

/** The due amount in pence: the amount that the form was opened with, or the balance. Undefined for a credit. */
function useAmountDue(amount = 0) {
  const { accountId } = useAccount();
  const { paymentMethods, currentPaymentMethod, billedPaymentMethod } = useGetBilledPaymentMethod(newest);
  const dueBalance = useGetDueBalanceQuery({
    ...newest,
    variables: { id: accountId },
    skip: amount > 0 || !accountId,
  });
  // The customer may pay the bill elsewhere while the form is open.
  useRefreshOnFocus(paymentMethods, dueBalance);
  const balance = formatPoundStringToPenceWithNegative(
    dueBalance.data?.finance?.account?.dueBalance?.value ?? '',
  );
  const due = amount || balance;
  // With a Direct Debit the bank pays the balance, so the form doesn't suggest it. A bill from before the Direct Debit
  // is left to the customer.
  const isPaidByBank =
    amount === 0 &&
    billedPaymentMethod === PaymentMethod.PaymentMethodDirectDebit &&
    currentPaymentMethod === billedPaymentMethod;
  return { due: due > 0 ? due : undefined, isPaidByBank, dueBalance };
}

export function useBillPayment() {
  const { navigate } = useNavigation();
  const { amountInPence, navigateToHomeOnSuccess } = useRouteParams(BillsRoutes.PaymentForm);
  const { due, isPaidByBank, dueBalance } = useAmountDue(amountInPence);
  const storedCards = useGetBillsPaymentMethodsQuery();
  // The cashback wallet may have added or removed a card.
  useRefreshOnFocus(storedCards);
  const newCards = useAtomValue(newPaymentMethodsAtom);
  const trackAddCard = useTrackAddNewPaymentCardClicked();
  const trackAmount = useTrackBillPaymentAmountSelected();

  // A typed amount wins over a balance that loads later.
  const [typed, setTyped] = useState<string>();
  const [isLeft, setLeft] = useState(false);
  const [selectedId, select] = useState<string>();
  const [saveNewMethod, setSaveNewMethod] = useState(false);

  const prefilled = due === undefined || isPaidByBank ? undefined : formatPenceToPounds(due, false, 2, '');
  const amount = typed ?? prefilled;
  const problem = getAmountProblem(amount);
  const isPrefilled = typed === undefined && prefilled !== undefined;

  const newCard = newCards.find(({ id }) => id === selectedId);
  const card = newCard ?? storedCards.data?.bills?.paymentMethods?.find(({ id }) => id === selectedId);
  const getPaymentType = () => {
    if (!newCard) return PAYMENT_TYPES.SAVED;
    return saveNewMethod ? PAYMENT_TYPES.STORE : PAYMENT_TYPES.ONE_OFF;
  };

  return {
    amount,
    changeAmount: setTyped,
    leaveAmount() {
      setLeft(true);
      if (typed !== undefined) setTyped(readAmount(typed));
    },
    error: isLeft || isPrefilled ? problem : undefined,
    due,
    isPaidByBank,
    storedCards,
    /** The cards wait for the total due above them, which would move them. */
    cardsAnswer: isFirstLoad(dueBalance) ? dueBalance : storedCards,
    newCards,
    selectedId,
    select,
    saveNewMethod,
    setSaveNewMethod,
    addCard() {
      trackAddCard();
      const chooseNewest = () => select(store.get(newPaymentMethodsAtom).at(-1)?.id);
      navigate(BillsRoutes.AddPaymentCard, {
        onPaymentMethodAdded: Callbacks.store('AddPaymentCard-callback', chooseNewest),
      });
    },
    canReview: !problem && card !== undefined,
    review() {
      if (!card) return;
      const pence = formatPoundStringToPence(readAmount(amount!));
      trackAmount({ payment_amount: convertPenceToPounds(pence) });
      const order = { amountInPence: pence, card, paymentType: getPaymentType() };
      navigate(BillsRoutes.PaymentConfirmation, { ...order, navigateToHomeOnSuccess });
    },
  };
}
