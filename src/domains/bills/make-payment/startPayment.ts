import { client } from '@/core/graphql/client';
import { buildSettings } from '@/core/buildSettings';
import { once } from '@/components/payments';
import { MakePaymentAndStoreDocument, MakePaymentDocument, TopUpOneOffDocument } from './pay.generated';
import { PAYMENT_TYPES, type PaymentOrder } from './paymentTypes';
import { setPaymentUnconfirmed } from './unconfirmedPayment';

/** The bank's page redirects here at the end, with the outcome in the query. */
export const REDIRECT_URI = 'larkspire://top-up';

async function getPageAddress({ amountInPence, card, paymentType }: PaymentOrder) {
  const order = { amount: { value: amountInPence }, returnURL: REDIRECT_URI };
  if (paymentType === PAYMENT_TYPES.SAVED) {
    const variables = { ...order, paymentMethod: card.id };
    const { data } = await client.query({ query: MakePaymentDocument, variables, ...once() });
    return data?.bills?.makePayment;
  }
  const variables = { ...order, externalPaymentMethod: card.id };
  if (paymentType === PAYMENT_TYPES.STORE) {
    const { data } = await client.query({ query: MakePaymentAndStoreDocument, variables, ...once() });
    return data?.bills?.makePaymentAndStore;
  }
  const { data } = await client.query({ query: TopUpOneOffDocument, variables, ...once() });
  return data?.bills?.makePaymentOneOff;
}

/** Starts a payment. Returns the address of the page on which the card's bank verifies the customer. */
export async function startPayment(order: PaymentOrder) {
  setPaymentUnconfirmed(true);
  const address = await getPageAddress(order);
  return address && (address.startsWith('http') ? address : buildSettings.accountWebUrl + address);
}
