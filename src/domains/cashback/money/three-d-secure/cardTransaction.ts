import type { DefaultContext } from '@apollo/client';
import { buildSettings } from '@/core/buildSettings';
import { confirmed, once, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { deviceInfo } from '@/core/platform/device';
import { type Bank } from '@/components/payments';
import { CbcCompleteFingerprintDocument, CbcContinue3DsTransactionDocument } from './threeDSecure.generated';

/** A card transaction that the card's bank has to approve. */
export type Approval = {
  transactionToken: string;
  environmentKey?: string;
  /** Completes the bank's fingerprint of the browser. Resolves to the data with which the page goes on. */
  completeFingerprint: () => Promise<string | null | undefined>;
};

/** The page answers with the token of the transaction, also after an error: the server knows whether it has the money. */
export type CardBank = Bank<Approval, string>;

type RequiredAction = { externalTransactionToken: string | null; transactionData: string | null };

type Options = { context?: DefaultContext; log?: (message: string) => void };

/** Variables of every request that starts a card transaction. The page has collected the browser's data. */
export const transactionVariables = (browser: string) => ({
  redirectURL: `${buildSettings.accountWebUrl}/payment-processing-bar`,
  meta: { name: buildSettings.clientNames.cardPayments, version: deviceInfo.version, fingerprint: browser },
});

function readAction(action: RequiredAction | null | undefined) {
  const { externalTransactionToken: transactionToken, transactionData } = action ?? {};
  if (!transactionToken && !transactionData) return undefined;
  // Without the approval, no money moves.
  if (!transactionToken) throw refused('No external transaction token provided');
  try {
    const { environment_key: environmentKey } = JSON.parse(transactionData || '{}');
    return { transactionToken, environmentKey };
  } catch (cause) {
    throw refused('The transaction data is unreadable', { cause });
  }
}

/**
 * Finishes a transaction that the server has started. If the card's bank has to approve it, the customer is asked, and
 * the card's token is returned.
 */
export async function finishTransaction(
  transaction: { requiredAction: RequiredAction | null } | null | undefined,
  bank: CardBank,
  { context, log = () => {} }: Options = {},
) {
  const action = readAction(confirmed(transaction, 'The transaction was not started').requiredAction);
  if (!action) return undefined;
  log('Top-up action required');

  const externalTransactionToken = await bank.ask({
    ...action,
    async completeFingerprint() {
      log('Top-up triggering completion');
      const { data } = await client.mutate({
        mutation: CbcCompleteFingerprintDocument,
        variables: { externalTransactionToken: action.transactionToken },
        ...once(context),
      });
      log('Top-up completed fingerprint');
      return data?.cbcCompleteFingerprint;
    },
  });

  log('Attempting top-up continue 3DS');
  const { data } = await client.mutate({
    mutation: CbcContinue3DsTransactionDocument,
    variables: { externalTransactionToken },
    ...once(context),
  });
  return confirmed(data?.cbcContinue3DSTransaction, '3DS challenge unsuccessful').paymentMethodToken;
}
