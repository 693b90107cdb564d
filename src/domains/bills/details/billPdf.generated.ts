/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Both are Int! in the query but plain numbers here, so the compiler would let a fraction through.
 * Months count from 1: March is 3.
 */
export type GetBillPdfUrlQueryVariables = Exact<{
  month: number;
  year: number;
}>;


/**
 * A null pdfUrl is a normal answer, not an error: the screen then says that the bill isn't ready.
 */
export type GetBillPdfUrlQuery = { customerBilling: { pdfUrl: string | null } | null };


/**
 * The variable names must match the type above by hand of the generator, as the cast through
 * unknown switches off the compiler's check.
 */
export const GetBillPdfUrlDocument = gql`
    query GetBillPdfUrl($month: Int!, $year: Int!) {
  customerBilling {
    pdfUrl(month: $month, year: $year)
  }
}
    ` as unknown as DocumentNode<GetBillPdfUrlQuery, GetBillPdfUrlQueryVariables>;
export const useGetBillPdfUrlQuery = queryHook(GetBillPdfUrlDocument);
