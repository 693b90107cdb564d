/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../app/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/app/graphql/operations';
/**
 * The account is required and is the query's one variable.
 */
export type GetDashboardServicesQueryVariables = Exact<{
  accountId: string;
}>;


/**
 * Four groups of the same shape, one for each service. A group is never null here, but a service
 * in it may lack liveSince altogether or have one whose date is null, so readers must handle both.
 */
export type GetDashboardServicesQuery = { getDashboardServices: { energy: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, broadband: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, mobile: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, insurance: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> } } };

/**
 * The shape that the four groups share, since each of them spreads this fragment in the query. A
 * field added to the fragment therefore turns up in all four.
 */
export type ServiceGroupFragment = { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> };

/**
 * The types are given by hand beside the query text, so the two must change together. The
 * operation's name is part of the text, and the fragment has to travel in the same string as the
 * query that spreads it.
 */
export const GetDashboardServicesDocument = operation<GetDashboardServicesQuery, GetDashboardServicesQueryVariables>("query GetDashboardServices($accountId: ID!) {\n  getDashboardServices(accountId: $accountId) {\n    energy {\n      ...ServiceGroup\n    }\n    broadband {\n      ...ServiceGroup\n    }\n    mobile {\n      ...ServiceGroup\n    }\n    insurance {\n      ...ServiceGroup\n    }\n  }\n}\nfragment ServiceGroup on DashboardServiceGroup {\n  status\n  statusDescription\n  deeplink {\n    caption\n  }\n  services {\n    name\n    status\n    liveSince {\n      date\n    }\n  }\n}");
export const useGetDashboardServicesQuery = queryHook(GetDashboardServicesDocument);
/**
 * Built from the same document as the hook above, so both ask for the same fields with the same
 * variable.
 */
export const useGetDashboardServicesLazyQuery = lazyQueryHook(GetDashboardServicesDocument);
