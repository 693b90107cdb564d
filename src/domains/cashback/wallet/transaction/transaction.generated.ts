/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type CbcGetTransactionDetailsQueryVariables = Exact<{
  id: string;
}>;


export type CbcGetTransactionDetailsQuery = { transaction: { id: string, type: Types.CbcTransactionType | null, amountInPence: number, cardHolderName: string | null, cardUsageType: string | null, mdesWalletType: Types.CbcMdesWalletType | null, cashbackType: Types.CbcCashbackType | null, cashbackEarnedInPence: number, cashbackEarnedPercent: number | null, declineReason: Types.CbcDeclinedReason | null, description: string, status: Types.CbcTransactionStatus | null, transactionDate: string, location: { name: string | null, street: string | null, city: string | null, country: string | null, postcode: string | null }, retailPartner: { logo: string | null, percentage: string } | null } | null };

export const CbcGetTransactionDetailsDocument = operation<CbcGetTransactionDetailsQuery, CbcGetTransactionDetailsQueryVariables>("query CbcGetTransactionDetails($id: ID!) {\n  transaction: cbcTransactionDetails(id: $id) {\n    id\n    type\n    amountInPence\n    cardHolderName\n    cardUsageType\n    mdesWalletType\n    cashbackType\n    cashbackEarnedInPence\n    cashbackEarnedPercent\n    declineReason\n    description\n    location {\n      name\n      street\n      city\n      country\n      postcode\n    }\n    status\n    transactionDate\n    retailPartner {\n      logo\n      percentage\n    }\n  }\n}");
export const useCbcGetTransactionDetailsQuery = queryHook(CbcGetTransactionDetailsDocument);
export const useCbcGetTransactionDetailsLazyQuery = lazyQueryHook(CbcGetTransactionDetailsDocument);