/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type CbcInsightsTotalEarnedCashbackInPenceQueryVariables = Exact<{
  from?: string | null | undefined;
  to?: string | null | undefined;
}>;


export type CbcInsightsTotalEarnedCashbackInPenceQuery = { cbcInsightsTotalEarnedCashbackInPence: { amountInPence: number, since: string | null } | null };

export type CbcInsightsHighestEarningMonthQueryVariables = Exact<{ [key: string]: never; }>;


export type CbcInsightsHighestEarningMonthQuery = { cbcInsightsHighestEarningMonth: { date: string, cashbackEarnedInPence: number } | null };

export type CbcInsightsAverageMonthlyCashbackInPenceQueryVariables = Exact<{
  from: string;
  to: string;
}>;


export type CbcInsightsAverageMonthlyCashbackInPenceQuery = { cbcInsightsAverageMonthlyCashbackInPence: number | null };

export type CbcInsightsMonthlyCashbackQueryVariables = Exact<{
  from: string;
  to: string;
}>;


export type CbcInsightsMonthlyCashbackQuery = { cbcInsightsMonthlyCashback: Array<{ date: string, cashbackEarnedInPence: number | null, magicCashbackEarnedInPence: number | null }> | null };

export type CbcInsightsTopRetailPartnersQueryVariables = Exact<{
  from: string;
  to: string;
}>;


export type CbcInsightsTopRetailPartnersQuery = { cbcInsightsTopRetailPartners: Array<{ retailPartnerId: string, retailPartnerName: string, cashbackRate: number, amountSpentInPence: number, cashbackEarnedInPence: number }> | null };

export const CbcInsightsTotalEarnedCashbackInPenceDocument = operation<CbcInsightsTotalEarnedCashbackInPenceQuery, CbcInsightsTotalEarnedCashbackInPenceQueryVariables>("query CbcInsightsTotalEarnedCashbackInPence($from: String, $to: String) {\n  cbcInsightsTotalEarnedCashbackInPence(from: $from, to: $to) {\n    amountInPence\n    since\n  }\n}");
export const useCbcInsightsTotalEarnedCashbackInPenceQuery = queryHook(CbcInsightsTotalEarnedCashbackInPenceDocument);
export const useCbcInsightsTotalEarnedCashbackInPenceLazyQuery = lazyQueryHook(CbcInsightsTotalEarnedCashbackInPenceDocument);

export const CbcInsightsHighestEarningMonthDocument = operation<CbcInsightsHighestEarningMonthQuery, CbcInsightsHighestEarningMonthQueryVariables>("query CbcInsightsHighestEarningMonth {\n  cbcInsightsHighestEarningMonth {\n    date\n    cashbackEarnedInPence\n  }\n}");
export const useCbcInsightsHighestEarningMonthQuery = queryHook(CbcInsightsHighestEarningMonthDocument);
export const useCbcInsightsHighestEarningMonthLazyQuery = lazyQueryHook(CbcInsightsHighestEarningMonthDocument);

export const CbcInsightsAverageMonthlyCashbackInPenceDocument = operation<CbcInsightsAverageMonthlyCashbackInPenceQuery, CbcInsightsAverageMonthlyCashbackInPenceQueryVariables>("query CbcInsightsAverageMonthlyCashbackInPence($from: String!, $to: String!) {\n  cbcInsightsAverageMonthlyCashbackInPence(from: $from, to: $to)\n}");
export const useCbcInsightsAverageMonthlyCashbackInPenceQuery = queryHook(CbcInsightsAverageMonthlyCashbackInPenceDocument);
export const useCbcInsightsAverageMonthlyCashbackInPenceLazyQuery = lazyQueryHook(CbcInsightsAverageMonthlyCashbackInPenceDocument);

export const CbcInsightsMonthlyCashbackDocument = operation<CbcInsightsMonthlyCashbackQuery, CbcInsightsMonthlyCashbackQueryVariables>("query CbcInsightsMonthlyCashback($from: String!, $to: String!) {\n  cbcInsightsMonthlyCashback(from: $from, to: $to) {\n    date\n    cashbackEarnedInPence\n    magicCashbackEarnedInPence\n  }\n}");
export const useCbcInsightsMonthlyCashbackQuery = queryHook(CbcInsightsMonthlyCashbackDocument);
export const useCbcInsightsMonthlyCashbackLazyQuery = lazyQueryHook(CbcInsightsMonthlyCashbackDocument);

export const CbcInsightsTopRetailPartnersDocument = operation<CbcInsightsTopRetailPartnersQuery, CbcInsightsTopRetailPartnersQueryVariables>("query CbcInsightsTopRetailPartners($from: String!, $to: String!) {\n  cbcInsightsTopRetailPartners(from: $from, to: $to) {\n    retailPartnerId\n    retailPartnerName\n    cashbackRate\n    amountSpentInPence\n    cashbackEarnedInPence\n  }\n}");
export const useCbcInsightsTopRetailPartnersQuery = queryHook(CbcInsightsTopRetailPartnersDocument);
export const useCbcInsightsTopRetailPartnersLazyQuery = lazyQueryHook(CbcInsightsTopRetailPartnersDocument);