import { defineAction, paymentRecord } from '@/core/actions';
import { buildSettings } from '@/core/buildSettings';
import { captureException, captureMessage } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { store } from '@/core/state/store';
import { formatPoundStringToPenceWithNegative } from '@/components/formatters';
import { isLeft, once, sayUnconfirmed, throwUnknownBalance, type AskBank } from '@/components/payments';
import { GetDueBalanceDocument, type GetDueBalanceQuery } from '../billing.generated';
import { newPaymentMethodsAtom } from '../debit-cards/newPaymentMethods';
import { REDIRECT_URI, type Outcome } from './outcome';
import { MakePaymentAndStoreDocument, MakePaymentDocument, TopUpOneOffDocument } from './pay.generated';
import { PAYMENT_TYPES, type PaymentOrder } from './paymentTypes';
import { refetchPaymentMethods, refreshBilling } from './refreshBilling';

type BillPayment = PaymentOrder & {
  accountId: string;
  /** The balance before the payment, in pence. */
  due: number;
  /** Shows the page at an address on which the card's bank verifies the customer. Resolves to what it reports. */
  askBank: AskBank<string, Outcome>;
};

export const billPaymentRecord = paymentRecord('unconfirmedBillPayer');

/** A payment that the bank's page reports as failed. */
export class FailedPayment extends Refusal {
  readonly outcome: Exclude<Outcome, { type: 'paid' }>;
  constructor(outcome: FailedPayment['outcome']) {
    super('The bank reports that the payment failed');
    this.outcome = outcome;
  }
}

const readPence = (data: GetDueBalanceQuery | null | undefined) => {
  const value = data?.finance?.account?.dueBalance?.value;
  return value ? formatPoundStringToPenceWithNegative(value) : NaN;
};

/** The balance that the customer has seen last, in pence. */
export const readDueBalance = (id: string) =>
  readPence(client.readQuery({ query: GetDueBalanceDocument, variables: { id } }));

async function hasArrived({ accountId, due, amountInPence }: BillPayment) {
  const { data } = await client
    .query({ query: GetDueBalanceDocument, variables: { id: accountId }, fetchPolicy: 'network-only' })
    .catch(throwUnknownBalance);
  return readPence(data) === due - amountInPence;
}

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

const tags = { action: 'ThreeDSScreenPayment-WebViewLoad', namespace: 'billing' };

function report(error: unknown) {
  // The client has already reported errors of the API.
  if (!(error instanceof FailedPayment)) return;
  const { outcome } = error;
  if (outcome.type === 'rejected') {
    captureMessage('ThreeDSScreen payment rejected', {
      tags,
      extra: { rejectedReason: outcome.code, rejectedMessage: outcome.message },
    });
  } else if (outcome.error) {
    captureException(new Error(outcome.error), { tags });
  }
}

/**
 * Pays a bill with a debit card. Its subject is the account's id, and its result whether the account's balance shows
 * the payment. A success that the bank's page reports confirms nothing.
 */
export const billPayment = defineAction({
  async send(payment: BillPayment, key) {
    const address = await getPageAddress(payment, key);
    if (!address) throw new FailedPayment({ type: 'failed' });
    const page = address.startsWith('http') ? address : buildSettings.accountWebUrl + address;
    const outcome = await payment.askBank(page);
    if (outcome.type === 'paid') return false;
    // After an error the payment may have gone through. A rejection is certain.
    if (outcome.type === 'failed' && (await hasArrived(payment))) return true;
    throw new FailedPayment(outcome);
  },
  check: async (payment) => (await hasArrived(payment)) || undefined,
  hasFailed: (error) => error instanceof FailedPayment && error.outcome.type === 'rejected',
  isPaid: (isShown) => isShown,
  onDone(_, { paymentType }) {
    store.set(newPaymentMethodsAtom, []);
    refreshBilling();
    if (paymentType === PAYMENT_TYPES.STORE) refetchPaymentMethods();
  },
  onFailed(error, _, status) {
    report(error);
    if (status === 'refused') return;
    // The payment may have gone through, and then the balance has changed.
    refreshBilling();
    if (!isLeft(error)) void sayUnconfirmed();
  },
  record: billPaymentRecord,
});
