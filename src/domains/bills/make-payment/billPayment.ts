import { atom } from 'jotai/vanilla';
import { buildSettings } from '@/core/buildSettings';
import { captureException, captureMessage } from '@/core/crash';
import { confirmed, once, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { RootNavigation } from '@/core/navigation';
import { onLogout } from '@/core/session/onLogout';
import { store } from '@/core/state/store';
import { defineAction } from '@/components/actions';
import { definePayments, type Bank, type PaymentCard } from '@/components/payments';
import { BillsRoutes, type PaymentOrder } from '../routeNames';
import { MakePaymentAndStoreDocument, MakePaymentDocument, TopUpOneOffDocument } from './pay.generated';
import { refetchPaymentMethods } from './refreshBilling';

export const PAYMENT_TYPES = {
  /** A new card that isn't stored. */
  ONE_OFF: 'PAYMENT_TYPES/ONE_OFF',
  /** A new card that is stored with the payment. */
  STORE: 'PAYMENT_TYPES/STORE',
  /** A stored card. */
  SAVED: 'PAYMENT_TYPES/SAVED',
} as const;

export type BillPayment = PaymentOrder & {
  /** Shows the page on which the card's bank verifies the customer. Resolves to the address to which it redirects. */
  bank: Bank<string, string>;
};

/** The cards added since the app was opened, oldest first. A payment that succeeds empties the list. */
export const newPaymentMethodsAtom = atom<PaymentCard[]>([]);

onLogout(() => store.set(newPaymentMethodsAtom, []));

/** The bank's page redirects here at the end, with the outcome in the query. */
export const REDIRECT_URI = 'larkspire://top-up';

const tags = { action: 'ThreeDSScreenPayment-WebViewLoad', namespace: 'billing' };

const DEFAULT_REJECTION_COPY = 'Your payment was rejected';

const NOT_ACCEPTED =
  "Sorry, your payment wasn't accepted. Please try a different method or contact your bank.";

const PAYMENT_REJECTION_REASON_COPY = new Map([
  ['INVALID_PAYMENT_METHOD', "Sorry, this payment method doesn't work. Please try a different card."],
  ['PAYMENT_METHOD_NOT_ALLOWED', "Sorry, we don't accept this payment method. Please try a different card."],
  ['ADDRESS_CHECK_FAILED', "Sorry, that address doesn't work. Please check again or contact your bank."],
  ['REQUEST_REJECTED', NOT_ACCEPTED],
  ['PAYMENT_REFUSED', NOT_ACCEPTED],
]);

/** The text for customers whose payment was rejected for this reason. */
export const rejectionText = (reason: string) =>
  PAYMENT_REJECTION_REASON_COPY.get(reason) ?? DEFAULT_REJECTION_COPY;

/** Reads the outcome from the address to which the bank's page redirects. Throws unless the payment was made. */
export function checkOutcome(address: string) {
  const query = new URLSearchParams(address.split('?')[1]);
  const error = query.get('error');
  if (error) {
    const failure = new Error(error);
    captureException(failure, { tags });
    throw failure;
  }
  const reason = query.get('rejected');
  if (!reason) return;
  const message = rejectionText(reason);
  const extra = { rejectedReason: reason, rejectedMessage: message };
  captureMessage('ThreeDSScreen payment rejected', { tags, extra });
  throw refused(message, { reason });
}

export const billPayments = definePayments({
  name: 'payment',
  proof: 'balance',
  openProof: () => RootNavigation.navigate(BillsRoutes.Bills),
});

async function getPageAddress({ amountInPence, card, paymentType }: BillPayment, key: string) {
  const order = { amount: { value: amountInPence }, returnURL: REDIRECT_URI };
  const options = once(undefined, key);
  if (paymentType === PAYMENT_TYPES.SAVED) {
    const variables = { ...order, paymentMethod: card.id };
    const { data } = await client.query({ query: MakePaymentDocument, variables, ...options });
    return data?.bills?.makePayment;
  }
  const variables = { ...order, externalPaymentMethod: card.id };
  if (paymentType === PAYMENT_TYPES.STORE) {
    const { data } = await client.query({ query: MakePaymentAndStoreDocument, variables, ...options });
    return data?.bills?.makePaymentAndStore;
  }
  const { data } = await client.query({ query: TopUpOneOffDocument, variables, ...options });
  return data?.bills?.makePaymentOneOff;
}

/** Pays a bill with a debit card. Its subject is the account's id. */
export const billPayment = defineAction({
  send: (payment: BillPayment, { subject, key }) =>
    billPayments.send(subject, payment.amountInPence, async () => {
      const address = confirmed((await getPageAddress(payment, key)) || null, 'There is no page to pay on');
      const page = address.startsWith('http') ? address : buildSettings.accountWebUrl + address;
      checkOutcome(await payment.bank.ask(page));
    }),
  onDone(_, { paymentType }) {
    store.set(newPaymentMethodsAtom, []);
    if (paymentType === PAYMENT_TYPES.STORE) refetchPaymentMethods();
  },
  onUntold: ({ status, input }) => billPayments.tellElsewhere(status, input.amountInPence),
});
