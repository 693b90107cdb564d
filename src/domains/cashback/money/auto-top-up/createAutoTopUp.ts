/*
 * Sends the create mutation that fits the kind and returns the client's promise as it is, so the
 * caller handles both the answer and a failure.
 */
import { client } from '@/core/graphql/client';
import { once } from '@/components/payments';
import { CbcCreateLowBalanceTopupDocument, CbcCreateScheduledTopupDocument } from './autoTopUp.generated';
import { LOW_BALANCE, type Kind } from './kinds';
import type { AutoTopUpOrder } from './useTopUpForm';

/** Creates an automatic top-up. It doesn't refresh the list: a failure there mustn't look like a failed top-up. */
export function createAutoTopUp(
  walletId: string,
  kind: Kind,
  { amountInPence, threshold = 0, dayNumber = 0 }: AutoTopUpOrder,
  paymentMethodToken: string,
) {
  const shared = { walletId, amountInPence, paymentMethodToken };
  const options = once({ withCastleToken: true });
  // Only the field that belongs to the kind goes into the input: a threshold for LOW_BALANCE,
  // otherwise the type and the day. The default 0 is sent if the order lacks that field.
  return kind === LOW_BALANCE
    ? client.mutate({
        mutation: CbcCreateLowBalanceTopupDocument,
        variables: { input: { ...shared, threshold } },
        ...options,
      })
    : client.mutate({
        mutation: CbcCreateScheduledTopupDocument,
        variables: { input: { ...shared, type: kind, dayNumber } },
        ...options,
      });
}
