/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from './schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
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

export const GetDashboardServicesDocument = operation<GetDashboardServicesQuery, GetDashboardServicesQueryVariables>("query GetDashboardServices ( $accountId: ID! ) { getDashboardServices ( accountId: $accountId ) { energy { ...ServiceGroup __typename } broadband { ...ServiceGroup __typename } mobile { ...ServiceGroup __typename } insurance { ...ServiceGroup __typename } __typename } } fragment ServiceGroup on DashboardServiceGroup { status statusDescription deeplink { caption __typename } services { name status liveSince { date __typename } __typename } __typename }");
export const useGetDashboardServicesQuery = queryHook(GetDashboardServicesDocument);

export const EnergyMrAccountServicesDocument = operation<EnergyMrAccountServicesQuery, EnergyMrAccountServicesQueryVariables>("query EnergyMRAccountServices { energyMRAccountServices { __typename id tariff { prepay __typename } } }");
export const useEnergyMrAccountServicesQuery = queryHook(EnergyMrAccountServicesDocument);

export const GetAccountDocument = operation<GetAccountQuery, GetAccountQueryVariables>("query GetAccount { account { signUpDate __typename } }");
export const useGetAccountQuery = queryHook(GetAccountDocument);

export const GetServiceGroupOverviewsDocument = operation<GetServiceGroupOverviewsQuery, GetServiceGroupOverviewsQueryVariables>("query GetServiceGroupOverviews ( $accountId: ID! $serviceTypes: [ServiceType!]! ) { getServiceGroupOverviews ( accountId: $accountId serviceTypes: $serviceTypes ) { type status __typename } }");
export const useGetServiceGroupOverviewsQuery = queryHook(GetServiceGroupOverviewsDocument);

export const OrdersDocument = operation<OrdersQuery, OrdersQueryVariables>("query Orders { order { services { serviceType product serviceStatus estimatedDate fixedLineAppointment { fixedLineAppointmentStatus hasChanged appointmentSlotFrom appointmentSlotTo __typename } subproducts { name subproductStatus __typename } hasIntegrationIssues { subProductStatusUpdates appointmentStatusUpdates __typename } __typename } __typename } }");
export const useOrdersQuery = queryHook(OrdersDocument);

export const FixedLineGetMyServicesDocument = operation<FixedLineGetMyServicesQuery, FixedLineGetMyServicesQueryVariables>("query FixedLineGetMyServices { fixed_line_get_my_services { services { id product_name reference status type { __typename } __typename } __typename } }");
export const useFixedLineGetMyServicesQuery = queryHook(FixedLineGetMyServicesDocument);

export const InsurancePolicyCountDocument = operation<InsurancePolicyCountQuery, InsurancePolicyCountQueryVariables>("query InsurancePolicyCount ( $accountId: ID! ) { insuranceAccount ( accountId: $accountId ) { policyCount { home { active pending __typename } boiler { active pending __typename } ostrana { active pending __typename } velmont { active pending __typename } __typename } __typename } }");
export const useInsurancePolicyCountQuery = queryHook(InsurancePolicyCountDocument);

export const InsuranceAccountEligibilityDocument = operation<InsuranceAccountEligibilityQuery, InsuranceAccountEligibilityQueryVariables>("query InsuranceAccountEligibility ( $accountId: ID! ) { insuranceAccount ( accountId: $accountId ) { eligibility { quoteProtector { canQuote __typename } __typename } ctaPrompts { getHomeInsuranceQuote __typename } __typename } }");
export const useInsuranceAccountEligibilityQuery = queryHook(InsuranceAccountEligibilityDocument);