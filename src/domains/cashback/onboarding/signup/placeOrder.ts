import { client } from '@/core/graphql/client';
import { once } from '@/components/payments';
import {
  CbcCanOrderWalletDocument,
  CreateServiceOrderDocument,
  type CreateServiceOrderMutationVariables,
} from './signup.generated';

/** Whether the supplier has an order already, which is why there can be no other. */
async function isOrdered() {
  const { data } = await client.query({ query: CbcCanOrderWalletDocument, fetchPolicy: 'network-only' });
  return data?.cbcCanOrderWallet.reason === 'PendingOrder';
}

/**
 * Orders the cards once. An answer that is lost says nothing about the order, so that the supplier is asked what became
 * of it: after a failure, and before the next try.
 */
export async function placeOrder(variables: CreateServiceOrderMutationVariables, isRetry: boolean) {
  if (isRetry && (await isOrdered())) return;
  try {
    const { data } = await client.mutate({
      mutation: CreateServiceOrderDocument,
      variables,
      ...once(),
    });
    if (!data?.createServiceOrder) throw new Error('The order was not taken');
  } catch (error) {
    if (!(await isOrdered())) throw error;
  }
}
