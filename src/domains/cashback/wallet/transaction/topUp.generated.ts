/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type CbcGetTopupDetailsQueryVariables = Exact<{
  id: string;
}>;


export type CbcGetTopupDetailsQuery = { transaction: { id: string, amountInPence: number, feeInPence: number | null, transactionDate: string, type: Types.CbcTopupType, paymentDetails:
      | { cardType: string, cardScheme: string, cardLastFourDigits: string }
      | { bankName: string, bankAccountLastDigits: string }
     } | null };

export const CbcGetTopupDetailsDocument = operation<CbcGetTopupDetailsQuery, CbcGetTopupDetailsQueryVariables>("query CbcGetTopupDetails($id: ID!) {\n  transaction: cbcTopupDetails(id: $id) {\n    id\n    amountInPence\n    feeInPence\n    transactionDate\n    type\n    paymentDetails {\n      ... on CbcTopupCardPayment {\n        cardType\n        cardScheme\n        cardLastFourDigits\n      }\n      ... on CbcTopupOpenBankingPayment {\n        bankName\n        bankAccountLastDigits\n      }\n    }\n  }\n}");
export const useCbcGetTopupDetailsQuery = queryHook(CbcGetTopupDetailsDocument);
export const useCbcGetTopupDetailsLazyQuery = lazyQueryHook(CbcGetTopupDetailsDocument);