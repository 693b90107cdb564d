/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
export type SubmitExternalHomeInsuranceRenewalDateMutationVariables = Exact<{
  date: string;
  accountId: string;
}>;


export type SubmitExternalHomeInsuranceRenewalDateMutation = { submitExternalHomeInsuranceRenewalDate: boolean };

export const SubmitExternalHomeInsuranceRenewalDateDocument = operation<SubmitExternalHomeInsuranceRenewalDateMutation, SubmitExternalHomeInsuranceRenewalDateMutationVariables>("mutation SubmitExternalHomeInsuranceRenewalDate ( $date: DateTime! $accountId: ID! ) { submitExternalHomeInsuranceRenewalDate ( date: $date accountId: $accountId ) }");