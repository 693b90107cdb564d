/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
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

export const InsightsMagicWinnersDocument = operation<InsightsMagicWinnersQuery, InsightsMagicWinnersQueryVariables>("query InsightsMagicWinners {\n  cbcInsightsMagicWinners {\n    drawDate\n    winners {\n      name\n      location\n      amount\n    }\n  }\n}");
export const useInsightsMagicWinnersQuery = queryHook(InsightsMagicWinnersDocument);
export const useInsightsMagicWinnersLazyQuery = lazyQueryHook(InsightsMagicWinnersDocument);

export const InsightsTotalMagicCashbackBetweenDatesDocument = operation<InsightsTotalMagicCashbackBetweenDatesQuery, InsightsTotalMagicCashbackBetweenDatesQueryVariables>("query InsightsTotalMagicCashbackBetweenDates($accountId: ID, $fromDate: String) {\n  cbcInsightsTotalMagicCashbackBetweenDates(\n    accountId: $accountId\n    fromDate: $fromDate\n  ) {\n    amount\n    count\n  }\n}");
export const useInsightsTotalMagicCashbackBetweenDatesQuery = queryHook(InsightsTotalMagicCashbackBetweenDatesDocument);
export const useInsightsTotalMagicCashbackBetweenDatesLazyQuery = lazyQueryHook(InsightsTotalMagicCashbackBetweenDatesDocument);

export const InsightsTopMagicWinnersBetweenDatesDocument = operation<InsightsTopMagicWinnersBetweenDatesQuery, InsightsTopMagicWinnersBetweenDatesQueryVariables>("query InsightsTopMagicWinnersBetweenDates($fromDate: String, $toDate: String) {\n  cbcInsightsTopMagicWinnersBetweenDates(fromDate: $fromDate, toDate: $toDate) {\n    name\n    location\n    amount\n    drawDate\n  }\n}");
export const useInsightsTopMagicWinnersBetweenDatesQuery = queryHook(InsightsTopMagicWinnersBetweenDatesDocument);
export const useInsightsTopMagicWinnersBetweenDatesLazyQuery = lazyQueryHook(InsightsTopMagicWinnersBetweenDatesDocument);

export const GetMagicLatestTransactionsDocument = operation<GetMagicLatestTransactionsQuery, GetMagicLatestTransactionsQueryVariables>("query GetMagicLatestTransactions($options: CbcTransactionsOptions!) {\n  transactions: cbcTransactions(options: $options) {\n    id\n    cashbackType\n  }\n}");
export const useGetMagicLatestTransactionsQuery = queryHook(GetMagicLatestTransactionsDocument);
export const useGetMagicLatestTransactionsLazyQuery = lazyQueryHook(GetMagicLatestTransactionsDocument);