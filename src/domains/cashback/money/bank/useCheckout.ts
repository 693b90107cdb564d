import { useState } from 'react';
import { buildSettings } from '@/core/buildSettings';
import { client } from '@/core/graphql/client';
import { useIsOpen } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { useTrackCashbackTopupOpenBankingInitiateFailed } from '../analytics';
import { CbcInitiatePaymentDocument, InitiateOpenBankingPaymentDocument } from './bank.generated';

/** The payment service's identifier for a customer's account. */
export const accountReferenceOf = (accountNumber: string) =>
  `//${buildSettings.accountReferenceDomain}/customer/account-number/${accountNumber}`;

/** The `result` parameter of the links that lead back from the bank. */
export const TopUpOpenBankingResult = { Success: 'success', Fail: 'fail' } as const;

/** The deep links by which the checkout returns to the app. The amount is in pence. */
function linksOf(walletId: string, amount: number) {
  const returnToAppUrl = `qv://cashback/wallet/${walletId}/topup/open-banking?amount=${amount}`;
  return {
    returnToAppUrl,
    successUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Success}`,
    failUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Fail}`,
  };
}

export type PayerAccount = {
  accountReference: string;
  /** The account to pay from, if it was used before. */
  paymentMethodToken?: string;
};

/**
 * Opens a payment and its checkout page, on which the customer pays. Without the page nobody can have paid, so this can
 * be tried again.
 */
export function useCheckout(walletId: string, onOpen: (address: string) => void) {
  const isOpen = useIsOpen();
  const [hasFailed, setFailed] = useState(false);
  const trackFailed = useTrackCashbackTopupOpenBankingInitiateFailed();

  const initiate = async (amountInPence: number) => {
    const variables = { walletId, amountInPence };
    const { data } = await client
      .mutate({ mutation: CbcInitiatePaymentDocument, variables, fetchPolicy: 'no-cache' })
      .catch((error: unknown) => {
        trackFailed({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] });
        throw error;
      });
    return data?.cbcInitiatePayment?.paymentToken;
  };

  return {
    hasFailed,
    async open(amount: number, account: PayerAccount) {
      setFailed(false);
      try {
        const paymentToken = await initiate(amount);
        if (!isOpen.current) return;
        if (!paymentToken) throw new Error('The API returned no payment token');
        const { data } = await client.mutate({
          mutation: InitiateOpenBankingPaymentDocument,
          variables: { ...account, paymentToken, ...linksOf(walletId, amount) },
          fetchPolicy: 'no-cache',
        });
        const address = data?.initiateOpenBankingPayment?.checkoutUrl;
        if (!address) throw new Error('The API returned no address of a checkout page');
        if (isOpen.current) onOpen(address);
      } catch {
        // The client has reported it.
        setFailed(true);
      }
    },
  };
}
