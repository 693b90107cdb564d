/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetBillPdfUrlQueryVariables = Exact<{
  month: number;
  year: number;
}>;


export type GetBillPdfUrlQuery = { customerBilling: { pdfUrl: string | null } | null };

export const GetBillPdfUrlDocument = operation<GetBillPdfUrlQuery, GetBillPdfUrlQueryVariables>("query GetBillPdfUrl ( $month: Int! $year: Int! ) { customerBilling { pdfUrl ( month: $month year: $year ) __typename } }");
export const useGetBillPdfUrlQuery = queryHook(GetBillPdfUrlDocument);