/*
 * Makes the server requests of a card payment and hands them out as three callbacks. Starting the
 * transaction shows whether the bank must approve it: if not, onDone runs at once and the host
 * gets undefined. Otherwise the host gets a transaction token and passes it back, first to
 * complete the fingerprint if that is asked for, then to continue the payment, which ends in
 * onDone with the card's token. Nothing is kept between the calls, so the token has to come in
 * again each time.
 */
import type { DefaultContext } from '@apollo/client';
import { client } from '@/core/graphql/client';
import type { CbcTransactionMeta } from '@/core/graphql/schema.generated';
import { useClientVersion } from '@/core/platform/device';
import { buildSettings } from '@/core/buildSettings';
import { once } from '@/components/payments';
import { PaymentError } from './PaymentError';
import { CbcCompleteFingerprintDocument, CbcContinue3DsTransactionDocument } from './threeDSecure.generated';
import type { ThreeDSecureHost } from './useThreeDSecure2';

type RequiredAction = { externalTransactionToken: string | null; transactionData: string | null };

export type TransactionOptions = {
  /** Asks the server to charge or to check a card. */
  start: (common: {
    redirectURL: string;
    meta: CbcTransactionMeta;
  }) => Promise<{ requiredAction: RequiredAction | null } | null | undefined>;
  /** Called when the transaction has succeeded. The card's token is given only if the bank was asked. */
  onDone: (paymentMethodToken?: string) => Promise<void> | void;
  /**
   * Spread into the two 3DS mutations through once. The start request doesn't get it, so the
   * caller's start has to set its own context.
   */
  context?: DefaultContext;
};

function readAction(action: RequiredAction | null | undefined) {
  const { externalTransactionToken: transactionToken, transactionData } = action ?? {};
  // Both fields empty means that no approval is needed. Data without a token is an error instead,
  // because the later requests can't name the transaction.
  if (!transactionToken && !transactionData) return undefined;
  if (!transactionToken) throw new PaymentError('No external transaction token provided');
  // Missing data is read as an empty object: token "t1" with null data gives transactionToken "t1"
  // and an undefined environmentKey. Malformed JSON throws here, which rejects onStart.
  const { environment_key: environmentKey } = JSON.parse(transactionData || '{}');
  return { transactionToken, environmentKey };
}

/** The API requests for `ThreeDSecure2`. If one fails, `ThreeDSecure2` calls its `onError`. */
export function useCardTransaction({
  start,
  onDone,
  context,
}: TransactionOptions): Pick<ThreeDSecureHost, 'onStart' | 'onSuccess' | 'onTriggerCompletion'> {
  const version = useClientVersion();
  return {
    async onStart(fingerprint) {
      const transaction = await start({
        redirectURL: `${buildSettings.accountWebUrl}/payment-processing-bar`,
        meta: { name: buildSettings.clientNames.cardPayments, version, fingerprint },
      });
      if (!transaction) throw new PaymentError('The transaction was not started');
      const action = readAction(transaction.requiredAction);
      // Awaited, so a failure in onDone also rejects onStart.
      if (!action) await onDone();
      return action;
    },
    async onTriggerCompletion(externalTransactionToken) {
      const { data } = await client.mutate({
        mutation: CbcCompleteFingerprintDocument,
        variables: { externalTransactionToken },
        ...once(context),
      });
      return data?.cbcCompleteFingerprint;
    },
    async onSuccess(externalTransactionToken) {
      const { data } = await client.mutate({
        mutation: CbcContinue3DsTransactionDocument,
        variables: { externalTransactionToken },
        ...once(context),
      });
      // Checked before onDone, so a null result never counts as a success.
      if (!data?.cbcContinue3DSTransaction) throw new PaymentError('3DS challenge unsuccessful');
      await onDone(data.cbcContinue3DSTransaction.paymentMethodToken);
    },
  };
}
