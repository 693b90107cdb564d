/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type InsurancePoliciesQueryVariables = Exact<{
  accountId: string;
}>;


export type InsurancePoliciesQuery = { insuranceAccount: { policies: Array<{ id: string, product: Types.InsuranceProduct, startDate: string, endDate: string | null, cancellationDate: string | null, reference: string | null, address: { line1: string | null, line2: string | null } | null } | null> | null } };

export type InsuranceCatalogQueryVariables = Exact<{ [key: string]: never; }>;


export type InsuranceCatalogQuery = { insuranceProductCatalog: { boiler: { monthlyPremium: string } | null, ostrana: { monthlyPremium: string } | null, velmont: { monthlyPremium: string } | null } | null };

export const InsurancePoliciesDocument = operation<InsurancePoliciesQuery, InsurancePoliciesQueryVariables>("query InsurancePolicies($accountId: ID!) {\n  insuranceAccount(accountId: $accountId) {\n    policies {\n      id\n      product\n      startDate\n      endDate\n      cancellationDate\n      reference\n      address {\n        line1\n        line2\n      }\n    }\n  }\n}");
export const useInsurancePoliciesQuery = queryHook(InsurancePoliciesDocument);
export const useInsurancePoliciesLazyQuery = lazyQueryHook(InsurancePoliciesDocument);

export const InsuranceCatalogDocument = operation<InsuranceCatalogQuery, InsuranceCatalogQueryVariables>("query InsuranceCatalog {\n  insuranceProductCatalog {\n    boiler {\n      monthlyPremium\n    }\n    ostrana {\n      monthlyPremium\n    }\n    velmont {\n      monthlyPremium\n    }\n  }\n}");
export const useInsuranceCatalogQuery = queryHook(InsuranceCatalogDocument);
export const useInsuranceCatalogLazyQuery = lazyQueryHook(InsuranceCatalogDocument);