/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The account id is required, so callers need a string even when they skip the query.
 */
export type InsurancePoliciesQueryVariables = Exact<{
  accountId: string;
}>;


/**
 * The list and each of its entries can be null, so readers must handle both before they touch a
 * field. Only the account is certain once there is data. The dates are plain strings that still
 * need parsing, and startDate is the only one that can't be null.
 */
export type InsurancePoliciesQuery = { insuranceAccount: { policies: Array<{ id: string, product: Types.InsuranceProduct, startDate: string, endDate: string | null, cancellationDate: string | null, reference: string | null, address: { line1: string | null, line2: string | null } | null } | null> | null } };

/**
 * Allows no variables at all: any key would need a value of type never.
 */
export type InsuranceCatalogQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The catalogue as a whole and each product in it can be null, separately from one another.
 */
export type InsuranceCatalogQuery = { insuranceProductCatalog: { boiler: { monthlyPremium: string } | null, ostrana: { monthlyPremium: string } | null, velmont: { monthlyPremium: string } | null } | null };


/**
 * The cast through unknown means that the compiler doesn't compare the query's text with its
 * result type. A field added to one must be added to the other, or reads of it compile and yield
 * undefined.
 */
export const InsurancePoliciesDocument = gql`
    query InsurancePolicies($accountId: ID!) {
  insuranceAccount(accountId: $accountId) {
    policies {
      id
      product
      startDate
      endDate
      cancellationDate
      reference
      address {
        line1
        line2
      }
    }
  }
}
    ` as unknown as DocumentNode<InsurancePoliciesQuery, InsurancePoliciesQueryVariables>;
export const InsuranceCatalogDocument = gql`
    query InsuranceCatalog {
  insuranceProductCatalog {
    boiler {
      monthlyPremium
    }
    ostrana {
      monthlyPremium
    }
    velmont {
      monthlyPremium
    }
  }
}
    ` as unknown as DocumentNode<InsuranceCatalogQuery, InsuranceCatalogQueryVariables>;
/**
 * Made once when the module loads, so that all components share the same hook.
 */
export const useInsurancePoliciesQuery = queryHook(InsurancePoliciesDocument);
export const useInsuranceCatalogQuery = queryHook(InsuranceCatalogDocument);
