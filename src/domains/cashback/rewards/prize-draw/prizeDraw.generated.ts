/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type InsightsMagicWinnersQueryVariables = Exact<{ [key: string]: never; }>;


export type InsightsMagicWinnersQuery = { cbcInsightsMagicWinners: { drawDate: string | null, winners: Array<{ name: string, location: string | null, amount: number }> | null } | null };

export type InsightsTotalMagicCashbackBetweenDatesQueryVariables = Exact<{
  accountId?: string | null | undefined;
  fromDate?: string | null | undefined;
}>;


export type InsightsTotalMagicCashbackBetweenDatesQuery = { cbcInsightsTotalMagicCashbackBetweenDates: { amount: number, count: number } | null };

export type InsightsTopMagicWinnersBetweenDatesQueryVariables = Exact<{
  fromDate?: string | null | undefined;
  toDate?: string | null | undefined;
}>;


export type InsightsTopMagicWinnersBetweenDatesQuery = { cbcInsightsTopMagicWinnersBetweenDates: Array<{ name: string, location: string | null, amount: number, drawDate: string }> | null };

export type GetMagicLatestTransactionsQueryVariables = Exact<{
  options: Types.CbcTransactionsOptions;
}>;


export type GetMagicLatestTransactionsQuery = { transactions: Array<{ id: string, cashbackType: Types.CbcCashbackType | null }> | null };

export const InsightsMagicWinnersDocument = operation<InsightsMagicWinnersQuery, InsightsMagicWinnersQueryVariables>("query InsightsMagicWinners { cbcInsightsMagicWinners { drawDate winners { name location amount __typename } __typename } }");
export const useInsightsMagicWinnersQuery = queryHook(InsightsMagicWinnersDocument);

export const InsightsTotalMagicCashbackBetweenDatesDocument = operation<InsightsTotalMagicCashbackBetweenDatesQuery, InsightsTotalMagicCashbackBetweenDatesQueryVariables>("query InsightsTotalMagicCashbackBetweenDates ( $accountId: ID $fromDate: String ) { cbcInsightsTotalMagicCashbackBetweenDates ( accountId: $accountId fromDate: $fromDate ) { amount count __typename } }");
export const useInsightsTotalMagicCashbackBetweenDatesQuery = queryHook(InsightsTotalMagicCashbackBetweenDatesDocument);

export const InsightsTopMagicWinnersBetweenDatesDocument = operation<InsightsTopMagicWinnersBetweenDatesQuery, InsightsTopMagicWinnersBetweenDatesQueryVariables>("query InsightsTopMagicWinnersBetweenDates ( $fromDate: String $toDate: String ) { cbcInsightsTopMagicWinnersBetweenDates ( fromDate: $fromDate toDate: $toDate ) { name location amount drawDate __typename } }");
export const useInsightsTopMagicWinnersBetweenDatesQuery = queryHook(InsightsTopMagicWinnersBetweenDatesDocument);

export const GetMagicLatestTransactionsDocument = operation<GetMagicLatestTransactionsQuery, GetMagicLatestTransactionsQueryVariables>("query GetMagicLatestTransactions ( $options: CbcTransactionsOptions! ) { transactions: cbcTransactions ( options: $options ) { id cashbackType __typename } }");
export const useGetMagicLatestTransactionsQuery = queryHook(GetMagicLatestTransactionsDocument);