/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CbcGetTopupDetailsQueryVariables = Exact<{
  id: string;
}>;


/**
 * `transaction` can be null and has to be narrowed first. `paymentDetails` has one of two shapes
 * and no type name here, so a field such as `cardScheme` or `bankName` tells them apart.
 */
export type CbcGetTopupDetailsQuery = { transaction: { id: string, amountInPence: number, feeInPence: number | null, transactionDate: string, type: Types.CbcTopupType, paymentDetails:
      | { cardType: string, cardScheme: string, cardLastFourDigits: string }
      | { bankName: string, bankAccountLastDigits: string }
     } | null };

/**
 * The type arguments are stated by hand of the generic call and aren't checked against the query's
 * text, so a field added to one must be added to the other. The text also selects `__typename`,
 * which the result type leaves out.
 */
export const CbcGetTopupDetailsDocument = operation<CbcGetTopupDetailsQuery, CbcGetTopupDetailsQueryVariables>("query CbcGetTopupDetails ( $id: ID! ) { transaction: cbcTopupDetails ( id: $id ) { id amountInPence feeInPence transactionDate type paymentDetails { ... on CbcTopupCardPayment { cardType cardScheme cardLastFourDigits __typename } ... on CbcTopupOpenBankingPayment { bankName bankAccountLastDigits __typename } __typename } __typename } }");
export const useCbcGetTopupDetailsQuery = queryHook(CbcGetTopupDetailsDocument);
