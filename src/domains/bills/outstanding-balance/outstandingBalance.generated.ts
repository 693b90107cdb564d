/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The id is that of the account whose balance is read. The payment method is selected without it.
 */
export type GetOverdueBalanceQueryVariables = Exact<{
  id: string;
}>;


/**
 * Almost every level can be null, but the outer account can't, so callers need a null check on its
 * billingPreference and not on account itself.
 */
export type GetOverdueBalanceQuery = { finance: { account: { overdueBalance: { value: string | null } | null } | null } | null, account: { billingPreference: { paymentMethod: string | null } | null } };


/**
 * One request brings the amount and the payment method, so the choice of how to pay arrives with
 * the balance. Both parts are among the data that refreshBilling clears.
 */
export const GetOverdueBalanceDocument = gql`
    query GetOverdueBalance($id: ID!) {
  finance {
    account(id: $id) {
      overdueBalance {
        value
      }
    }
  }
  account {
    billingPreference {
      paymentMethod
    }
  }
}
    ` as unknown as DocumentNode<GetOverdueBalanceQuery, GetOverdueBalanceQueryVariables>;
export const useGetOverdueBalanceQuery = queryHook(GetOverdueBalanceDocument);
