/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcGetTopupDetailsQueryVariables = Exact<{
  id: string;
}>;


/**
 * Code that reads `paymentDetails` has to narrow it to the card or the bank shape first.
 * `feeInPence` being null differs from its being 0, so a plain truthiness test would mix the two
 * up.
 */
export type CbcGetTopupDetailsQuery = { transaction: { id: string, amountInPence: number, feeInPence: number | null, transactionDate: string, type: Types.CbcTopupType, paymentDetails:
      | { cardType: string, cardScheme: string, cardLastFourDigits: string }
      | { bankName: string, bankAccountLastDigits: string }
     } | null };


/**
 * Each inline fragment applies to one kind of payment, so a response carries the fields of the
 * card or of the bank, not both. The cast through `unknown` attaches the types without comparing
 * them with the query, so the two have to change together.
 */
export const CbcGetTopupDetailsDocument = gql`
    query CbcGetTopupDetails($id: ID!) {
  transaction: cbcTopupDetails(id: $id) {
    id
    amountInPence
    feeInPence
    transactionDate
    type
    paymentDetails {
      ... on CbcTopupCardPayment {
        cardType
        cardScheme
        cardLastFourDigits
      }
      ... on CbcTopupOpenBankingPayment {
        bankName
        bankAccountLastDigits
      }
    }
  }
}
    ` as unknown as DocumentNode<CbcGetTopupDetailsQuery, CbcGetTopupDetailsQueryVariables>;
export const useCbcGetTopupDetailsQuery = queryHook(CbcGetTopupDetailsDocument);
