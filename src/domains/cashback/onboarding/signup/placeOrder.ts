import { client } from '@/core/graphql/client';
import { once } from '@/components/payments';
import {
  CbcCanOrderWalletDocument,
  CreateServiceOrderDocument,
  type CreateServiceOrderMutationVariables,
} from './signup.generated';

/** Whether the API already has an order from this customer. */
async function isOrdered() {
  const { data } = await client.query({ query: CbcCanOrderWalletDocument, fetchPolicy: 'network-only' });
  return data?.cbcCanOrderWallet.reason === 'PendingOrder';
}

/**
 * Orders the cards once. After a failure, and before a retry, it checks whether the order was placed, since only the
 * response may have been lost.
 */
export async function placeOrder(variables: CreateServiceOrderMutationVariables, isRetry: boolean) {
  if (isRetry && (await isOrdered())) return;
  try {
    const { data } = await client.mutate({
      mutation: CreateServiceOrderDocument,
      variables,
      ...once(),
    });
    if (!data?.createServiceOrder) throw new Error('The order was not placed');
  } catch (error) {
    if (!(await isOrdered())) throw error;
  }
}
