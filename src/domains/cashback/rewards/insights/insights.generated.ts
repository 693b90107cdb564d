/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Both bounds are optional here, unlike in the other queries with a period. `YearlyEarnings`
 * passes both.
 */
export type CbcInsightsTotalEarnedCashbackInPenceQueryVariables = Exact<{
  from?: string | null | undefined;
  to?: string | null | undefined;
}>;


/**
 * The whole result can be null, so readers need a guard before `amountInPence`. Within a result
 * the amount is always a number, while `since` may be null.
 */
export type CbcInsightsTotalEarnedCashbackInPenceQuery = { cbcInsightsTotalEarnedCashbackInPence: { amountInPence: number, since: string | null } | null };

/**
 * The `never` index type rejects any variable, since this query takes none.
 */
export type CbcInsightsHighestEarningMonthQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null stands for no month at all; a month that is present has both its date and its amount.
 */
export type CbcInsightsHighestEarningMonthQuery = { cbcInsightsHighestEarningMonth: { date: string, cashbackEarnedInPence: number } | null };

/**
 * The strings are required, in the type and in the query's `String!` alike.
 */
export type CbcInsightsAverageMonthlyCashbackInPenceQueryVariables = Exact<{
  from: string;
  to: string;
}>;


/**
 * A bare number of pence, without an object around it. Null is not zero: the page shows
 * "Unavailable" for it.
 */
export type CbcInsightsAverageMonthlyCashbackInPenceQuery = { cbcInsightsAverageMonthlyCashbackInPence: number | null };

export type CbcInsightsMonthlyCashbackQueryVariables = Exact<{
  from: string;
  to: string;
}>;


/**
 * The two amounts can be null separately. `parseMonthlyCashback` keeps a null as a missing part of
 * the bar and turns 0 into a real value, while `calculateTotal` counts both as nothing. No order
 * is promised by the type, and `latestMonths` sorts the records itself.
 */
export type CbcInsightsMonthlyCashbackQuery = { cbcInsightsMonthlyCashback: Array<{ date: string, cashbackEarnedInPence: number | null, magicCashbackEarnedInPence: number | null }> | null };

export type CbcInsightsTopRetailPartnersQueryVariables = Exact<{
  from: string;
  to: string;
}>;


/**
 * Each entry has the fields that `PartnerRow` draws, plus an id.
 */
export type CbcInsightsTopRetailPartnersQuery = { cbcInsightsTopRetailPartners: Array<{ retailPartnerId: string, retailPartnerName: string, cashbackRate: number, amountSpentInPence: number, cashbackEarnedInPence: number }> | null };


/**
 * The cast goes through `unknown`, so the compiler doesn't compare the selected fields with the
 * result type. A field added to or removed from the text must change in the type as well.
 */
export const CbcInsightsTotalEarnedCashbackInPenceDocument = gql`
    query CbcInsightsTotalEarnedCashbackInPence($from: String, $to: String) {
  cbcInsightsTotalEarnedCashbackInPence(from: $from, to: $to) {
    amountInPence
    since
  }
}
    ` as unknown as DocumentNode<CbcInsightsTotalEarnedCashbackInPenceQuery, CbcInsightsTotalEarnedCashbackInPenceQueryVariables>;
export const CbcInsightsHighestEarningMonthDocument = gql`
    query CbcInsightsHighestEarningMonth {
  cbcInsightsHighestEarningMonth {
    date
    cashbackEarnedInPence
  }
}
    ` as unknown as DocumentNode<CbcInsightsHighestEarningMonthQuery, CbcInsightsHighestEarningMonthQueryVariables>;
/**
 * The tests hold back and fail requests by operation name, so a new name must be carried over to
 * them.
 */
export const CbcInsightsAverageMonthlyCashbackInPenceDocument = gql`
    query CbcInsightsAverageMonthlyCashbackInPence($from: String!, $to: String!) {
  cbcInsightsAverageMonthlyCashbackInPence(from: $from, to: $to)
}
    ` as unknown as DocumentNode<CbcInsightsAverageMonthlyCashbackInPenceQuery, CbcInsightsAverageMonthlyCashbackInPenceQueryVariables>;
export const CbcInsightsMonthlyCashbackDocument = gql`
    query CbcInsightsMonthlyCashback($from: String!, $to: String!) {
  cbcInsightsMonthlyCashback(from: $from, to: $to) {
    date
    cashbackEarnedInPence
    magicCashbackEarnedInPence
  }
}
    ` as unknown as DocumentNode<CbcInsightsMonthlyCashbackQuery, CbcInsightsMonthlyCashbackQueryVariables>;
export const CbcInsightsTopRetailPartnersDocument = gql`
    query CbcInsightsTopRetailPartners($from: String!, $to: String!) {
  cbcInsightsTopRetailPartners(from: $from, to: $to) {
    retailPartnerId
    retailPartnerName
    cashbackRate
    amountSpentInPence
    cashbackEarnedInPence
  }
}
    ` as unknown as DocumentNode<CbcInsightsTopRetailPartnersQuery, CbcInsightsTopRetailPartnersQueryVariables>;
/**
 * Each hook binds one document. Callers pass `variables` and read `data`, which is undefined until
 * an answer has come, as the optional chaining in `YearlyEarnings` allows for.
 */
export const useCbcInsightsTotalEarnedCashbackInPenceQuery = queryHook(CbcInsightsTotalEarnedCashbackInPenceDocument);
export const useCbcInsightsHighestEarningMonthQuery = queryHook(CbcInsightsHighestEarningMonthDocument);
export const useCbcInsightsAverageMonthlyCashbackInPenceQuery = queryHook(CbcInsightsAverageMonthlyCashbackInPenceDocument);
export const useCbcInsightsMonthlyCashbackQuery = queryHook(CbcInsightsMonthlyCashbackDocument);
export const useCbcInsightsTopRetailPartnersQuery = queryHook(CbcInsightsTopRetailPartnersDocument);
