import { useEffect, useEffectEvent, useState } from 'react';
import { client } from '@/core/graphql/client';
import { useIsOpen } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { useTrackCashbackTopupOpenBankingInitiateFailed } from '../analytics';
import { CbcInitiatePaymentDocument, InitiateOpenBankingPaymentDocument } from './bank.generated';
import { linksOf } from './bankResult';

export type CheckoutOrder = {
  walletId: string;
  amount: number;
  accountReference: string;
  /** The account to pay from, if it was used before. */
  paymentMethodToken?: string;
};

async function getCheckoutPage({ walletId, amount, ...order }: CheckoutOrder, onInitiateFailed: () => void) {
  const { data } = await client
    .mutate({
      mutation: CbcInitiatePaymentDocument,
      variables: { walletId, amountInPence: amount },
      fetchPolicy: 'no-cache',
    })
    .catch((error: unknown) => {
      onInitiateFailed();
      throw error;
    });
  const paymentToken = data?.cbcInitiatePayment?.paymentToken;
  if (!paymentToken) throw new Error('The API returned no payment token');
  const checkout = await client.mutate({
    mutation: InitiateOpenBankingPaymentDocument,
    variables: { ...order, paymentToken, ...linksOf(walletId, amount) },
    fetchPolicy: 'no-cache',
  });
  const address = checkout.data?.initiateOpenBankingPayment?.checkoutUrl;
  if (!address) throw new Error('The API returned no address of a checkout page');
  return address;
}

/**
 * Fetches the address of the checkout page. It can be retried safely, since nobody can pay before the page is shown.
 */
export function useCheckout(order: CheckoutOrder, onOpen: () => void) {
  const [address, setAddress] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  const isOpen = useIsOpen();
  const track = useTrackCashbackTopupOpenBankingInitiateFailed();

  const ask = useEffectEvent(() =>
    getCheckoutPage(order, () =>
      track({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: order.walletId })] }),
    ),
  );
  const show = useEffectEvent((page: string) => {
    if (!isOpen.current) return;
    onOpen();
    setAddress(page);
  });
  useEffect(() => {
    if (!hasFailed) ask().then(show, () => setFailed(true));
  }, [hasFailed]);
  return { address, hasFailed, retry: () => setFailed(false) };
}
