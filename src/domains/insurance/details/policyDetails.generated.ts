/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type InsurancePolicyQueryVariables = Exact<{
  policyId: string;
}>;


/**
 * Policy in types.ts and the document type in useOpenDocument are derived from this type, so a
 * change of the selection reaches them as well.
 */
export type InsurancePolicyQuery = { insurancePolicy: { id: string, product: Types.InsuranceProduct, startDate: string, endDate: string | null, cancellationDate: string | null, reference: string | null, autoRenewalPreferred: boolean | null, address: { line1: string | null, line2: string | null } | null, documents: Array<{ id: string, name: string, url: string | null } | null> | null } | null };

export type UpdateInsurancePolicyAutoRenewalMutationVariables = Exact<{
  policyId: string;
  autoRenewal: boolean;
}>;


export type UpdateInsurancePolicyAutoRenewalMutation = { updateInsurancePolicyAutoRenewal: { id: string, autoRenewalPreferred: boolean | null } };


/**
 * The cast gives the parsed query its types without comparing them with the text. The selection
 * must keep autoRenewalPreferred, because fetchAutoRenewal compares it with the customer's choice.
 * Without the field it would compare undefined, and a saved change could not be confirmed.
 */
export const InsurancePolicyDocument = gql`
    query InsurancePolicy($policyId: ID!) {
  insurancePolicy(policyId: $policyId) {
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
    documents {
      id
      name
      url
    }
    autoRenewalPreferred
  }
}
    ` as unknown as DocumentNode<InsurancePolicyQuery, InsurancePolicyQueryVariables>;
/**
 * autoRenewalChange sends this with 'no-cache', so Apollo doesn't write the returned fields to its
 * cache. The query that onDone starts afterwards brings the new value there.
 */
export const UpdateInsurancePolicyAutoRenewalDocument = gql`
    mutation UpdateInsurancePolicyAutoRenewal($policyId: ID!, $autoRenewal: Boolean!) {
  updateInsurancePolicyAutoRenewal(policyId: $policyId, autoRenewal: $autoRenewal) {
    id
    autoRenewalPreferred
  }
}
    ` as unknown as DocumentNode<UpdateInsurancePolicyAutoRenewalMutation, UpdateInsurancePolicyAutoRenewalMutationVariables>;
/**
 * Reads through the same query that fetchAutoRenewal sends.
 */
export const useInsurancePolicyQuery = queryHook(InsurancePolicyDocument);
