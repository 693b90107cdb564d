/*
 * Derives the type of a loaded policy from the query's result, without null.
 */
import type { InsurancePolicyQuery } from './policyDetails.generated';

export type Policy = NonNullable<InsurancePolicyQuery['insurancePolicy']>;
