import { defineLedger, definePayment } from '@/core/actions';
import { buildSettings } from '@/core/buildSettings';
import { captureException, captureMessage } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { Refusal, Unclear } from '@/core/graphql/isRefused';
import { store } from '@/core/state/store';
import { InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds, formatPoundStringToPenceWithNegative } from '@/components/formatters';
import { isLeft, once, sayPaymentUnconfirmed, type Bank } from '@/components/payments';
import { GetDueBalanceDocument, type GetDueBalanceQuery } from '../billing.generated';
import { newPaymentMethodsAtom } from '../debit-cards/newPaymentMethods';
import { REDIRECT_URI, type Outcome } from './outcome';
import { MakePaymentAndStoreDocument, MakePaymentDocument, TopUpOneOffDocument } from './pay.generated';
import { PAYMENT_TYPES, type PaymentOrder } from './paymentTypes';
import { refetchPaymentMethods, refreshBilling } from './refreshBilling';

type BillPayment = PaymentOrder & {
  /** The card's bank, which verifies the customer on the page at an address. */
  bank: Bank<string, Outcome>;
};

/** A payment that the bank has rejected. */
export class RejectedPayment extends Refusal {
  readonly outcome: Extract<Outcome, { type: 'rejected' }>;
  constructor(outcome: RejectedPayment['outcome']) {
    super('The bank has rejected the payment');
    this.outcome = outcome;
  }
}

const readPence = (data: GetDueBalanceQuery | null | undefined) => {
  const value = data?.finance?.account?.dueBalance?.value;
  return value ? formatPoundStringToPenceWithNegative(value) : undefined;
};

const query = GetDueBalanceDocument;
const ledger = defineLedger({
  name: 'bills',
  readBalance: (id) => readPence(client.readQuery({ query, variables: { id } })),
  fetchBalance: async (id) =>
    readPence((await client.query({ query, variables: { id }, fetchPolicy: 'network-only' })).data),
  sayMade: (change) => void InfoAlert(`Your last payment of ${formatPenceToPounds(-change)} was successful.`),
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

const tags = { action: 'ThreeDSScreenPayment-WebViewLoad', namespace: 'billing' };

function report(error: unknown) {
  // The client has already reported errors of the API.
  if (error instanceof Unclear) captureException(error, { tags });
  if (!(error instanceof RejectedPayment)) return;
  const { code, message } = error.outcome;
  captureMessage('ThreeDSScreen payment rejected', {
    tags,
    extra: { rejectedReason: code, rejectedMessage: message },
  });
}

/** Pays a bill with a debit card. Its subject is the account's id. */
export const billPayment = definePayment({
  ledger,
  sign: -1,
  isReported: true,
  async send(payment: BillPayment, key) {
    const address = await getPageAddress(payment, key);
    if (!address) throw new Refusal('The API returned no address of a page');
    const page = address.startsWith('http') ? address : buildSettings.accountWebUrl + address;
    const outcome = await payment.bank.ask(page);
    if (outcome.type === 'rejected') throw new RejectedPayment(outcome);
    if (outcome.type === 'failed') throw new Unclear(outcome.error);
    return true;
  },
  amountOf: ({ amountInPence }) => amountInPence,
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
    // The payment's screens tell customers about an error of the bank's page.
    if (!isLeft(error) && !(error instanceof Unclear)) void sayPaymentUnconfirmed();
  },
});
