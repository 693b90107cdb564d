import { client } from '@/core/graphql/client';
import { once } from '@/components/payments';
import { CbcCreateLowBalanceTopupDocument, CbcCreateScheduledTopupDocument } from './autoTopUp.generated';
import { LOW_BALANCE, type Kind } from './kinds';
import type { AutoTopUpOrder } from './useTopUpForm';

/** Sets a top-up up. It is there as soon as this has an answer, whatever the list says. */
export function createAutoTopUp(
  walletId: string,
  kind: Kind,
  { amountInPence, threshold = 0, dayNumber = 0 }: AutoTopUpOrder,
  paymentMethodToken: string,
) {
  const shared = { walletId, amountInPence, paymentMethodToken };
  const options = once({ withCastleToken: true });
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
