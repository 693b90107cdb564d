/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The value type `never` means that the query takes no variables: passing one is a type error.
 */
export type CbcAccountInformationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The exemption, the holders and the address can each be null on their own, and so can a holder's
 * title, email and mobile. `cardHolder.ts` turns a missing email or mobile into an empty string.
 */
export type CbcAccountInformationQuery = { cbcAccountInformation: { monthsExemptFromCharges: number | null, accountHolders: Array<{ id: string, title: string | null, firstName: string, lastName: string, dateOfBirth: string, email: string | null, mobile: string | null }> | null, address: { lines: Array<string>, postcode: string } | null } | null };

export type CbcCanOrderWalletQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The reason `PendingOrder` is how the order code recognises that an order exists.
 */
export type CbcCanOrderWalletQuery = { cbcCanOrderWallet: { canOrderWallet: boolean, reason: Types.CbcCanOrderWalletReason | null } };

export type GetCbcRetailersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `percentage` is a string, so it has to be parsed before any arithmetic.
 */
export type GetCbcRetailersQuery = { retailers: Array<{ id: string, name: string, percentage: string, logo: string | null }> | null };

export type CreateServiceOrderMutationVariables = Exact<{
  /**
   * GraphQL accepts a single value where a list is expected, hence the union. `cardOrder.ts` wraps
   * and flattens it before counting: one object gives 1, an array of two gives 2.
   */
  cardHolders: Array<Types.CbcCardHolderInput> | Types.CbcCardHolderInput;
  source: Types.CbcOrderSourceInput;
}>;


/**
 * A response may hold null here, so the lack of an error doesn't prove that an order was placed.
 */
export type CreateServiceOrderMutation = { createServiceOrder: { id: string } | null };


/**
 * The cast isn't checked against the query text. A field added to only one of the two goes
 * unnoticed by the compiler.
 */
export const CbcAccountInformationDocument = gql`
    query CbcAccountInformation {
  cbcAccountInformation {
    monthsExemptFromCharges
    accountHolders {
      id
      title
      firstName
      lastName
      dateOfBirth
      email
      mobile
    }
    address {
      lines
      postcode
    }
  }
}
    ` as unknown as DocumentNode<CbcAccountInformationQuery, CbcAccountInformationQueryVariables>;
export const CbcCanOrderWalletDocument = gql`
    query CbcCanOrderWallet {
  cbcCanOrderWallet {
    canOrderWallet
    reason
  }
}
    ` as unknown as DocumentNode<CbcCanOrderWalletQuery, CbcCanOrderWalletQueryVariables>;
export const GetCbcRetailersDocument = gql`
    query GetCBCRetailers {
  retailers: cbcListRetailers {
    id
    name
    percentage
    logo
  }
}
    ` as unknown as DocumentNode<GetCbcRetailersQuery, GetCbcRetailersQueryVariables>;
export const CreateServiceOrderDocument = gql`
    mutation CreateServiceOrder($cardHolders: [CbcCardHolderInput!]!, $source: CbcOrderSourceInput!) {
  createServiceOrder(cardHolders: $cardHolders, source: $source) {
    id
  }
}
    ` as unknown as DocumentNode<CreateServiceOrderMutation, CreateServiceOrderMutationVariables>;
/**
 * Only the queries get hooks. The mutation's document is passed to `client.mutate`.
 */
export const useCbcAccountInformationQuery = queryHook(CbcAccountInformationDocument);
export const useCbcCanOrderWalletQuery = queryHook(CbcCanOrderWalletDocument);
export const useGetCbcRetailersQuery = queryHook(GetCbcRetailersDocument);
