/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcGetTransactionDetailsQueryVariables = Exact<{
  id: string;
}>;


/**
 * `location` itself is present whenever the transaction is, though each of its fields can be null,
 * while `retailPartner` can be null as a whole. Its `percentage` is a string, unlike the numeric
 * `cashbackEarnedPercent`, and needs converting before any arithmetic.
 */
export type CbcGetTransactionDetailsQuery = { transaction: { id: string, type: Types.CbcTransactionType | null, amountInPence: number, cardHolderName: string | null, cardUsageType: string | null, mdesWalletType: Types.CbcMdesWalletType | null, cashbackType: Types.CbcCashbackType | null, cashbackEarnedInPence: number, cashbackEarnedPercent: number | null, declineReason: Types.CbcDeclinedReason | null, description: string, status: Types.CbcTransactionStatus | null, transactionDate: string, location: { name: string | null, street: string | null, city: string | null, country: string | null, postcode: string | null }, retailPartner: { logo: string | null, percentage: string } | null } | null };


/**
 * The alias puts the result of `cbcTransactionDetails` under `transaction`, which is the key that
 * the result type expects. The tests hold back or fail this request by its operation name,
 * `CbcGetTransactionDetails`, so renaming it means changing them too. The cast doesn't check the
 * types against the fields selected here.
 */
export const CbcGetTransactionDetailsDocument = gql`
    query CbcGetTransactionDetails($id: ID!) {
  transaction: cbcTransactionDetails(id: $id) {
    id
    type
    amountInPence
    cardHolderName
    cardUsageType
    mdesWalletType
    cashbackType
    cashbackEarnedInPence
    cashbackEarnedPercent
    declineReason
    description
    location {
      name
      street
      city
      country
      postcode
    }
    status
    transactionDate
    retailPartner {
      logo
      percentage
    }
  }
}
    ` as unknown as DocumentNode<CbcGetTransactionDetailsQuery, CbcGetTransactionDetailsQueryVariables>;
export const useCbcGetTransactionDetailsQuery = queryHook(CbcGetTransactionDetailsDocument);
