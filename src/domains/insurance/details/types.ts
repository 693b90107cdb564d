import type { InsurancePolicyQuery } from './details.generated';

export type Policy = NonNullable<InsurancePolicyQuery['insurancePolicy']>;
