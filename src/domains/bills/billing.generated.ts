/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type GetDueBalanceQueryVariables = Exact<{
  id: string;
}>;


export type GetDueBalanceQuery = { finance: { account: { dueBalance: { value: string | null } | null } | null } | null };

export type GetPaymentMethodQueryVariables = Exact<{ [key: string]: never; }>;


export type GetPaymentMethodQuery = { customerBilling: { paymentDetails: { paymentMethod: Types.PaymentMethod | null } | null } | null };


export const GetDueBalanceDocument = gql`
    query GetDueBalance($id: ID!) {
  finance {
    account(id: $id) {
      dueBalance {
        value
      }
    }
  }
}
    ` as unknown as DocumentNode<GetDueBalanceQuery, GetDueBalanceQueryVariables>;
export const GetPaymentMethodDocument = gql`
    query GetPaymentMethod {
  customerBilling {
    paymentDetails {
      paymentMethod
    }
  }
}
    ` as unknown as DocumentNode<GetPaymentMethodQuery, GetPaymentMethodQueryVariables>;
export const useGetDueBalanceQuery = queryHook(GetDueBalanceDocument);
export const useGetPaymentMethodQuery = queryHook(GetPaymentMethodDocument);