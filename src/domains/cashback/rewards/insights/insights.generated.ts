/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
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

export const CbcInsightsTotalEarnedCashbackInPenceDocument = operation<CbcInsightsTotalEarnedCashbackInPenceQuery, CbcInsightsTotalEarnedCashbackInPenceQueryVariables>("query CbcInsightsTotalEarnedCashbackInPence ( $from: String $to: String ) { cbcInsightsTotalEarnedCashbackInPence ( from: $from to: $to ) { amountInPence since __typename } }");
export const useCbcInsightsTotalEarnedCashbackInPenceQuery = queryHook(CbcInsightsTotalEarnedCashbackInPenceDocument);

export const CbcInsightsHighestEarningMonthDocument = operation<CbcInsightsHighestEarningMonthQuery, CbcInsightsHighestEarningMonthQueryVariables>("query CbcInsightsHighestEarningMonth { cbcInsightsHighestEarningMonth { date cashbackEarnedInPence __typename } }");
export const useCbcInsightsHighestEarningMonthQuery = queryHook(CbcInsightsHighestEarningMonthDocument);

export const CbcInsightsAverageMonthlyCashbackInPenceDocument = operation<CbcInsightsAverageMonthlyCashbackInPenceQuery, CbcInsightsAverageMonthlyCashbackInPenceQueryVariables>("query CbcInsightsAverageMonthlyCashbackInPence ( $from: String! $to: String! ) { cbcInsightsAverageMonthlyCashbackInPence ( from: $from to: $to ) }");
export const useCbcInsightsAverageMonthlyCashbackInPenceQuery = queryHook(CbcInsightsAverageMonthlyCashbackInPenceDocument);

export const CbcInsightsMonthlyCashbackDocument = operation<CbcInsightsMonthlyCashbackQuery, CbcInsightsMonthlyCashbackQueryVariables>("query CbcInsightsMonthlyCashback ( $from: String! $to: String! ) { cbcInsightsMonthlyCashback ( from: $from to: $to ) { date cashbackEarnedInPence magicCashbackEarnedInPence __typename } }");
export const useCbcInsightsMonthlyCashbackQuery = queryHook(CbcInsightsMonthlyCashbackDocument);

export const CbcInsightsTopRetailPartnersDocument = operation<CbcInsightsTopRetailPartnersQuery, CbcInsightsTopRetailPartnersQueryVariables>("query CbcInsightsTopRetailPartners ( $from: String! $to: String! ) { cbcInsightsTopRetailPartners ( from: $from to: $to ) { retailPartnerId retailPartnerName cashbackRate amountSpentInPence cashbackEarnedInPence __typename } }");
export const useCbcInsightsTopRetailPartnersQuery = queryHook(CbcInsightsTopRetailPartnersDocument);