/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
export type InsurancePolicyQueryVariables = Exact<{
  policyId: string;
}>;


/**
 * Null can occur at several levels: the policy, its list of documents, an entry of that list and
 * the url of an entry. Each needs its own check before use.
 */
export type InsurancePolicyQuery = { insurancePolicy: { id: string, product: Types.InsuranceProduct, startDate: string, endDate: string | null, cancellationDate: string | null, reference: string | null, autoRenewalPreferred: boolean | null, address: { line1: string | null, line2: string | null } | null, documents: Array<{ id: string, name: string, url: string | null } | null> | null } | null };

export type UpdateInsurancePolicyAutoRenewalMutationVariables = Exact<{
  policyId: string;
  autoRenewal: boolean;
}>;


/**
 * The updated policy itself can't be null in this type, but its autoRenewalPreferred can, so true,
 * false and null are three separate answers.
 */
export type UpdateInsurancePolicyAutoRenewalMutation = { updateInsurancePolicyAutoRenewal: { id: string, autoRenewalPreferred: boolean | null } };

/**
 * The text and the type arguments describe the same selection independently. A field added only to
 * the text is unknown to the compiler, and one added only to the type is undefined at run time.
 */
export const InsurancePolicyDocument = operation<InsurancePolicyQuery, InsurancePolicyQueryVariables>("query InsurancePolicy($policyId: ID!) {\n  insurancePolicy(policyId: $policyId) {\n    id\n    product\n    startDate\n    endDate\n    cancellationDate\n    reference\n    address {\n      line1\n      line2\n    }\n    documents {\n      id\n      name\n      url\n    }\n    autoRenewalPreferred\n  }\n}");
/**
 * This hook and the lazy one share one operation, and so the same variables and result type.
 */
export const useInsurancePolicyQuery = queryHook(InsurancePolicyDocument);
export const useInsurancePolicyLazyQuery = lazyQueryHook(InsurancePolicyDocument);

/**
 * Both variables are marked as required, so false has to be sent explicitly to switch the renewal
 * off.
 */
export const UpdateInsurancePolicyAutoRenewalDocument = operation<UpdateInsurancePolicyAutoRenewalMutation, UpdateInsurancePolicyAutoRenewalMutationVariables>("mutation UpdateInsurancePolicyAutoRenewal($policyId: ID!, $autoRenewal: Boolean!) {\n  updateInsurancePolicyAutoRenewal(policyId: $policyId, autoRenewal: $autoRenewal) {\n    id\n    autoRenewalPreferred\n  }\n}");
export const useUpdateInsurancePolicyAutoRenewalMutation = mutationHook(UpdateInsurancePolicyAutoRenewalDocument);
