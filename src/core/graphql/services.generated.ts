/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from './schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type GetDashboardServicesQueryVariables = Exact<{
  accountId: string;
}>;


export type GetDashboardServicesQuery = { getDashboardServices: { energy: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, broadband: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, mobile: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, insurance: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> } } };

export type ServiceGroupFragment = { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> };

export type EnergyMrAccountServicesQueryVariables = Exact<{ [key: string]: never; }>;


export type EnergyMrAccountServicesQuery = { energyMRAccountServices: Array<
    | { __typename: 'EnergyMRElectricityService', id: string, tariff: { prepay: boolean | null } | null }
    | { __typename: 'EnergyMRFitService', id: string, tariff: { prepay: boolean | null } | null }
    | { __typename: 'EnergyMRGasService', id: string, tariff: { prepay: boolean | null } | null }
  > };

export type GetAccountQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAccountQuery = { account: { signUpDate: string | null } };

export type GetServiceGroupOverviewsQueryVariables = Exact<{
  accountId: string;
  serviceTypes: Array<Types.ServiceType> | Types.ServiceType;
}>;


export type GetServiceGroupOverviewsQuery = { getServiceGroupOverviews: Array<{ type: Types.ServiceType, status: Types.ServiceStatus }> };

export type OrdersQueryVariables = Exact<{ [key: string]: never; }>;


export type OrdersQuery = { order: { services: Array<{ serviceType: string | null, product: string | null, serviceStatus: string | null, estimatedDate: string | null, fixedLineAppointment: { fixedLineAppointmentStatus: string | null, hasChanged: boolean | null, appointmentSlotFrom: string | null, appointmentSlotTo: string | null } | null, subproducts: Array<{ name: string | null, subproductStatus: string | null }> | null, hasIntegrationIssues: { subProductStatusUpdates: boolean | null, appointmentStatusUpdates: boolean | null } | null }> } | null };

export type FixedLineGetMyServicesQueryVariables = Exact<{ [key: string]: never; }>;


export type FixedLineGetMyServicesQuery = { fixed_line_get_my_services: { services: Array<{ id: string, product_name: string, reference: string, status: Types.FixedLineMyServicesServiceStatus, type:
        | { __typename: 'FixedLineMyServicesServiceTypeBroadband' }
        | { __typename: 'FixedLineMyServicesServiceTypeVoice' }
       }> } };

export type InsurancePolicyCountQueryVariables = Exact<{
  accountId: string;
}>;


export type InsurancePolicyCountQuery = { insuranceAccount: { policyCount: { home: { active: number | null, pending: number | null } | null, boiler: { active: number | null, pending: number | null } | null, ostrana: { active: number | null, pending: number | null } | null, velmont: { active: number | null, pending: number | null } | null } | null } };

export type InsuranceAccountEligibilityQueryVariables = Exact<{
  accountId: string;
}>;


export type InsuranceAccountEligibilityQuery = { insuranceAccount: { eligibility: { quoteProtector: { canQuote: boolean | null } | null } | null, ctaPrompts: { getHomeInsuranceQuote: boolean | null } | null } };

export const GetDashboardServicesDocument = operation<GetDashboardServicesQuery, GetDashboardServicesQueryVariables>("query GetDashboardServices($accountId: ID!) {\n  getDashboardServices(accountId: $accountId) {\n    energy {\n      ...ServiceGroup\n    }\n    broadband {\n      ...ServiceGroup\n    }\n    mobile {\n      ...ServiceGroup\n    }\n    insurance {\n      ...ServiceGroup\n    }\n  }\n}\nfragment ServiceGroup on DashboardServiceGroup {\n  status\n  statusDescription\n  deeplink {\n    caption\n  }\n  services {\n    name\n    status\n    liveSince {\n      date\n    }\n  }\n}");
export const useGetDashboardServicesQuery = queryHook(GetDashboardServicesDocument);
export const useGetDashboardServicesLazyQuery = lazyQueryHook(GetDashboardServicesDocument);

export const EnergyMrAccountServicesDocument = operation<EnergyMrAccountServicesQuery, EnergyMrAccountServicesQueryVariables>("query EnergyMRAccountServices {\n  energyMRAccountServices {\n    __typename\n    id\n    tariff {\n      prepay\n    }\n  }\n}");
export const useEnergyMrAccountServicesQuery = queryHook(EnergyMrAccountServicesDocument);
export const useEnergyMrAccountServicesLazyQuery = lazyQueryHook(EnergyMrAccountServicesDocument);

export const GetAccountDocument = operation<GetAccountQuery, GetAccountQueryVariables>("query GetAccount {\n  account {\n    signUpDate\n  }\n}");
export const useGetAccountQuery = queryHook(GetAccountDocument);
export const useGetAccountLazyQuery = lazyQueryHook(GetAccountDocument);

export const GetServiceGroupOverviewsDocument = operation<GetServiceGroupOverviewsQuery, GetServiceGroupOverviewsQueryVariables>("query GetServiceGroupOverviews($accountId: ID!, $serviceTypes: [ServiceType!]!) {\n  getServiceGroupOverviews(accountId: $accountId, serviceTypes: $serviceTypes) {\n    type\n    status\n  }\n}");
export const useGetServiceGroupOverviewsQuery = queryHook(GetServiceGroupOverviewsDocument);
export const useGetServiceGroupOverviewsLazyQuery = lazyQueryHook(GetServiceGroupOverviewsDocument);

export const OrdersDocument = operation<OrdersQuery, OrdersQueryVariables>("query Orders {\n  order {\n    services {\n      serviceType\n      product\n      serviceStatus\n      estimatedDate\n      fixedLineAppointment {\n        fixedLineAppointmentStatus\n        hasChanged\n        appointmentSlotFrom\n        appointmentSlotTo\n      }\n      subproducts {\n        name\n        subproductStatus\n      }\n      hasIntegrationIssues {\n        subProductStatusUpdates\n        appointmentStatusUpdates\n      }\n    }\n  }\n}");
export const useOrdersQuery = queryHook(OrdersDocument);
export const useOrdersLazyQuery = lazyQueryHook(OrdersDocument);

export const FixedLineGetMyServicesDocument = operation<FixedLineGetMyServicesQuery, FixedLineGetMyServicesQueryVariables>("query FixedLineGetMyServices {\n  fixed_line_get_my_services {\n    services {\n      id\n      product_name\n      reference\n      status\n      type {\n        __typename\n      }\n    }\n  }\n}");
export const useFixedLineGetMyServicesQuery = queryHook(FixedLineGetMyServicesDocument);
export const useFixedLineGetMyServicesLazyQuery = lazyQueryHook(FixedLineGetMyServicesDocument);

export const InsurancePolicyCountDocument = operation<InsurancePolicyCountQuery, InsurancePolicyCountQueryVariables>("query InsurancePolicyCount($accountId: ID!) {\n  insuranceAccount(accountId: $accountId) {\n    policyCount {\n      home {\n        active\n        pending\n      }\n      boiler {\n        active\n        pending\n      }\n      ostrana {\n        active\n        pending\n      }\n      velmont {\n        active\n        pending\n      }\n    }\n  }\n}");
export const useInsurancePolicyCountQuery = queryHook(InsurancePolicyCountDocument);
export const useInsurancePolicyCountLazyQuery = lazyQueryHook(InsurancePolicyCountDocument);

export const InsuranceAccountEligibilityDocument = operation<InsuranceAccountEligibilityQuery, InsuranceAccountEligibilityQueryVariables>("query InsuranceAccountEligibility($accountId: ID!) {\n  insuranceAccount(accountId: $accountId) {\n    eligibility {\n      quoteProtector {\n        canQuote\n      }\n    }\n    ctaPrompts {\n      getHomeInsuranceQuote\n    }\n  }\n}");
export const useInsuranceAccountEligibilityQuery = queryHook(InsuranceAccountEligibilityDocument);
export const useInsuranceAccountEligibilityLazyQuery = lazyQueryHook(InsuranceAccountEligibilityDocument);