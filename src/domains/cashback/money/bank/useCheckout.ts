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
  if (!paymentToken) throw new Error('There is no payment to check out');
  const checkout = await client.mutate({
    mutation: InitiateOpenBankingPaymentDocument,
    variables: { ...order, paymentToken, ...linksOf(walletId, amount) },
    fetchPolicy: 'no-cache',
  });
  const address = checkout.data?.initiateOpenBankingPayment?.checkoutUrl;
  if (!address) throw new Error('There is no checkout page');
  return address;
}

/** Asks for the page on which the customer pays. Until it is shown, nobody can have paid, so that it can be asked for again. */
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
