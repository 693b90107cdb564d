/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables. With `never` as the value type, passing one is a type error.
 */
export type InsightsMagicWinnersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The whole answer, the date and the list of winners can each be null on their own. `useMagic`
 * replaces a missing answer with an empty object before it reads `drawDate`.
 */
export type InsightsMagicWinnersQuery = { cbcInsightsMagicWinners: { drawDate: string | null, winners: Array<{ name: string, location: string | null, amount: number }> | null } | null };

/**
 * Both variables may be left out. `useMagic` passes only `fromDate`, and for all time its value is
 * undefined, which JSON omits, so the request then has no start date.
 */
export type InsightsTotalMagicCashbackBetweenDatesQueryVariables = Exact<{
  accountId?: string | null | undefined;
  fromDate?: string | null | undefined;
}>;


export type InsightsTotalMagicCashbackBetweenDatesQuery = { cbcInsightsTotalMagicCashbackBetweenDates: { amount: number, count: number } | null };

export type InsightsTopMagicWinnersBetweenDatesQueryVariables = Exact<{
  fromDate?: string | null | undefined;
  toDate?: string | null | undefined;
}>;


/**
 * Here each winner has a draw date, since the list can span many draws. In the query for the
 * latest winners, one date covers the whole list.
 */
export type InsightsTopMagicWinnersBetweenDatesQuery = { cbcInsightsTopMagicWinnersBetweenDates: Array<{ name: string, location: string | null, amount: number, drawDate: string }> | null };

export type GetMagicLatestTransactionsQueryVariables = Exact<{
  options: Types.CbcTransactionsOptions;
}>;


export type GetMagicLatestTransactionsQuery = { transactions: Array<{ id: string, cashbackType: Types.CbcCashbackType | null }> | null };


/**
 * `gql` knows nothing of the result's shape, so the cast adds the types by hand. Nothing compares
 * them with the query text at runtime, so a field added to one must be added to the other. The
 * tests count requests and inject faults by this operation's name.
 */
export const InsightsMagicWinnersDocument = gql`
    query InsightsMagicWinners {
  cbcInsightsMagicWinners {
    drawDate
    winners {
      name
      location
      amount
    }
  }
}
    ` as unknown as DocumentNode<InsightsMagicWinnersQuery, InsightsMagicWinnersQueryVariables>;
export const InsightsTotalMagicCashbackBetweenDatesDocument = gql`
    query InsightsTotalMagicCashbackBetweenDates($accountId: ID, $fromDate: String) {
  cbcInsightsTotalMagicCashbackBetweenDates(
    accountId: $accountId
    fromDate: $fromDate
  ) {
    amount
    count
  }
}
    ` as unknown as DocumentNode<InsightsTotalMagicCashbackBetweenDatesQuery, InsightsTotalMagicCashbackBetweenDatesQueryVariables>;
/**
 * Neither variable has an exclamation mark, so the period can be open at both ends.
 */
export const InsightsTopMagicWinnersBetweenDatesDocument = gql`
    query InsightsTopMagicWinnersBetweenDates($fromDate: String, $toDate: String) {
  cbcInsightsTopMagicWinnersBetweenDates(fromDate: $fromDate, toDate: $toDate) {
    name
    location
    amount
    drawDate
  }
}
    ` as unknown as DocumentNode<InsightsTopMagicWinnersBetweenDatesQuery, InsightsTopMagicWinnersBetweenDatesQueryVariables>;
/**
 * Reads only the id and the type, which is all that is needed to find a win and link to it.
 */
export const GetMagicLatestTransactionsDocument = gql`
    query GetMagicLatestTransactions($options: CbcTransactionsOptions!) {
  transactions: cbcTransactions(options: $options) {
    id
    cashbackType
  }
}
    ` as unknown as DocumentNode<GetMagicLatestTransactionsQuery, GetMagicLatestTransactionsQueryVariables>;
export const useInsightsMagicWinnersQuery = queryHook(InsightsMagicWinnersDocument);
export const useInsightsTotalMagicCashbackBetweenDatesQuery = queryHook(InsightsTotalMagicCashbackBetweenDatesDocument);
export const useInsightsTopMagicWinnersBetweenDatesQuery = queryHook(InsightsTopMagicWinnersBetweenDatesDocument);
export const useGetMagicLatestTransactionsQuery = queryHook(GetMagicLatestTransactionsDocument);
