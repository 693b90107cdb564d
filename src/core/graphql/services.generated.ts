/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from './schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * `Exact` maps over the keys of its argument and yields the same properties, so these variables
 * are simply an object with a required `accountId`.
 */
export type GetDashboardServicesQueryVariables = Exact<{
  accountId: string;
}>;


/**
 * The four groups have the same shape, because the query spreads one fragment into each.
 * `liveSince` can be null, and so can the `date` inside it, so a reader has to check both:
 * `liveSince?.date ?? null` covers the two cases.
 */
export type GetDashboardServicesQuery = { getDashboardServices: { energy: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, broadband: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, mobile: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> }, insurance: { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> } } };

/**
 * Matches each group in `GetDashboardServicesQuery` structurally, so a component that takes this
 * type accepts `energy`, `broadband`, `mobile` or `insurance` alike.
 */
export type ServiceGroupFragment = { status: Types.ServiceStatus, statusDescription: string, deeplink: { caption: string }, services: Array<{ name: Types.ServiceName, status: Types.ServiceStatus, liveSince: { date: string | null } | null }> };

/**
 * An index signature of `never` means no variables: `{}` fits, while an object with any property,
 * such as `{ accountId: '1' }`, is a type error.
 */
export type EnergyMrAccountServicesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `__typename` tells the members apart, and checking it narrows the union. `tariff?.prepay` may be
 * true, false, null or undefined, so an unknown tariff must not be mistaken for one that is known
 * not to be prepaid.
 */
export type EnergyMrAccountServicesQuery = { energyMRAccountServices: Array<
    | { __typename: 'EnergyMRElectricityService', id: string, tariff: { prepay: boolean | null } | null }
    | { __typename: 'EnergyMRFitService', id: string, tariff: { prepay: boolean | null } | null }
    | { __typename: 'EnergyMRGasService', id: string, tariff: { prepay: boolean | null } | null }
  > };

export type GetAccountQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAccountQuery = { account: { signUpDate: string | null } };

/**
 * A single value is allowed beside an array because GraphQL turns a lone input value into a list
 * of one: 'ENERGY' is treated as ['ENERGY'].
 */
export type GetServiceGroupOverviewsQueryVariables = Exact<{
  accountId: string;
  serviceTypes: Array<Types.ServiceType> | Types.ServiceType;
}>;


/**
 * Each entry carries its own `type`, so find a group by that field and not by its position in the
 * array.
 */
export type GetServiceGroupOverviewsQuery = { getServiceGroupOverviews: Array<{ type: Types.ServiceType, status: Types.ServiceStatus }> };

export type OrdersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can appear at several levels: `order` itself, an appointment, the list of subproducts and
 * nearly all the fields within. A null `subproducts` isn't an empty array, so it needs a check
 * before it is looped over. The statuses are plain strings, so the compiler can't spot a misspelt
 * one in a comparison.
 */
export type OrdersQuery = { order: { services: Array<{ serviceType: string | null, product: string | null, serviceStatus: string | null, estimatedDate: string | null, fixedLineAppointment: { fixedLineAppointmentStatus: string | null, hasChanged: boolean | null, appointmentSlotFrom: string | null, appointmentSlotTo: string | null } | null, subproducts: Array<{ name: string | null, subproductStatus: string | null }> | null, hasIntegrationIssues: { subProductStatusUpdates: boolean | null, appointmentStatusUpdates: boolean | null } | null }> } | null };

export type FixedLineGetMyServicesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `type` is an object whose only selected field is `__typename`, so code tests
 * `service.type.__typename` and not `service.type`.
 */
export type FixedLineGetMyServicesQuery = { fixed_line_get_my_services: { services: Array<{ id: string, product_name: string, reference: string, status: Types.FixedLineMyServicesServiceStatus, type:
        | { __typename: 'FixedLineMyServicesServiceTypeBroadband' }
        | { __typename: 'FixedLineMyServicesServiceTypeVoice' }
       }> } };

export type InsurancePolicyCountQueryVariables = Exact<{
  accountId: string;
}>;


/**
 * A count can be missing at three levels: the whole `policyCount`, one product, or one number. For
 * a sum, `policyCount?.home?.active ?? 0` covers them all, but it also makes an unknown count look
 * like zero.
 */
export type InsurancePolicyCountQuery = { insuranceAccount: { policyCount: { home: { active: number | null, pending: number | null } | null, boiler: { active: number | null, pending: number | null } | null, ostrana: { active: number | null, pending: number | null } | null, velmont: { active: number | null, pending: number | null } | null } | null } };

export type InsuranceAccountEligibilityQueryVariables = Exact<{
  accountId: string;
}>;


/**
 * `eligibility` and `ctaPrompts` can be null independently of each other, so having one says
 * nothing about the other.
 */
export type InsuranceAccountEligibilityQuery = { insuranceAccount: { eligibility: { quoteProtector: { canQuote: boolean | null } | null } | null, ctaPrompts: { getHomeInsuranceQuote: boolean | null } | null } };

/**
 * Must stay above `GetDashboardServicesDocument`, whose template reads this constant while the
 * module loads; in the other order that read would throw. The cast through `unknown` keeps the
 * compiler from comparing the text with the type, so a field added to one has to be added to the
 * other.
 */
export const ServiceGroupFragmentDoc = gql`
    fragment ServiceGroup on DashboardServiceGroup {
  status
  statusDescription
  deeplink {
    caption
  }
  services {
    name
    status
    liveSince {
      date
    }
  }
}
    ` as unknown as DocumentNode<ServiceGroupFragment, unknown>;
/**
 * The fragment at the end of the template adds its definition to the document. Without it the four
 * `...ServiceGroup` spreads would name an undefined fragment, and the server would reject the
 * query.
 */
export const GetDashboardServicesDocument = gql`
    query GetDashboardServices($accountId: ID!) {
  getDashboardServices(accountId: $accountId) {
    energy {
      ...ServiceGroup
    }
    broadband {
      ...ServiceGroup
    }
    mobile {
      ...ServiceGroup
    }
    insurance {
      ...ServiceGroup
    }
  }
}
    ${ServiceGroupFragmentDoc}` as unknown as DocumentNode<GetDashboardServicesQuery, GetDashboardServicesQueryVariables>;
/**
 * `__typename` is selected explicitly, as the result type depends on it to distinguish
 * electricity, gas and feed-in services.
 */
export const EnergyMrAccountServicesDocument = gql`
    query EnergyMRAccountServices {
  energyMRAccountServices {
    __typename
    id
    tariff {
      prepay
    }
  }
}
    ` as unknown as DocumentNode<EnergyMrAccountServicesQuery, EnergyMrAccountServicesQueryVariables>;
export const GetAccountDocument = gql`
    query GetAccount {
  account {
    signUpDate
  }
}
    ` as unknown as DocumentNode<GetAccountQuery, GetAccountQueryVariables>;
/**
 * `[ServiceType!]!` forbids null both for the list and for its entries, but an empty list is still
 * valid.
 */
export const GetServiceGroupOverviewsDocument = gql`
    query GetServiceGroupOverviews($accountId: ID!, $serviceTypes: [ServiceType!]!) {
  getServiceGroupOverviews(accountId: $accountId, serviceTypes: $serviceTypes) {
    type
    status
  }
}
    ` as unknown as DocumentNode<GetServiceGroupOverviewsQuery, GetServiceGroupOverviewsQueryVariables>;
export const OrdersDocument = gql`
    query Orders {
  order {
    services {
      serviceType
      product
      serviceStatus
      estimatedDate
      fixedLineAppointment {
        fixedLineAppointmentStatus
        hasChanged
        appointmentSlotFrom
        appointmentSlotTo
      }
      subproducts {
        name
        subproductStatus
      }
      hasIntegrationIssues {
        subProductStatusUpdates
        appointmentStatusUpdates
      }
    }
  }
}
    ` as unknown as DocumentNode<OrdersQuery, OrdersQueryVariables>;
/**
 * `type` returns an object, and GraphQL requires a selection on it; `__typename` is enough to tell
 * broadband from voice.
 */
export const FixedLineGetMyServicesDocument = gql`
    query FixedLineGetMyServices {
  fixed_line_get_my_services {
    services {
      id
      product_name
      reference
      status
      type {
        __typename
      }
    }
  }
}
    ` as unknown as DocumentNode<FixedLineGetMyServicesQuery, FixedLineGetMyServicesQueryVariables>;
export const InsurancePolicyCountDocument = gql`
    query InsurancePolicyCount($accountId: ID!) {
  insuranceAccount(accountId: $accountId) {
    policyCount {
      home {
        active
        pending
      }
      boiler {
        active
        pending
      }
      ostrana {
        active
        pending
      }
      velmont {
        active
        pending
      }
    }
  }
}
    ` as unknown as DocumentNode<InsurancePolicyCountQuery, InsurancePolicyCountQueryVariables>;
export const InsuranceAccountEligibilityDocument = gql`
    query InsuranceAccountEligibility($accountId: ID!) {
  insuranceAccount(accountId: $accountId) {
    eligibility {
      quoteProtector {
        canQuote
      }
    }
    ctaPrompts {
      getHomeInsuranceQuote
    }
  }
}
    ` as unknown as DocumentNode<InsuranceAccountEligibilityQuery, InsuranceAccountEligibilityQueryVariables>;
/**
 * The hooks are made once, when the module loads, so they come after the documents they take. Each
 * document's type parameters carry its result and variables types along with it.
 */
export const useGetDashboardServicesQuery = queryHook(GetDashboardServicesDocument);
export const useEnergyMrAccountServicesQuery = queryHook(EnergyMrAccountServicesDocument);
export const useGetAccountQuery = queryHook(GetAccountDocument);
export const useGetServiceGroupOverviewsQuery = queryHook(GetServiceGroupOverviewsDocument);
export const useOrdersQuery = queryHook(OrdersDocument);
export const useFixedLineGetMyServicesQuery = queryHook(FixedLineGetMyServicesDocument);
export const useInsurancePolicyCountQuery = queryHook(InsurancePolicyCountDocument);
export const useInsuranceAccountEligibilityQuery = queryHook(InsuranceAccountEligibilityDocument);
