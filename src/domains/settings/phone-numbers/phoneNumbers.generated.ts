/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
export type ChangeMobileMutationVariables = Exact<{
  accountId: string;
  mobile: string;
}>;


export type ChangeMobileMutation = { changeMobile: boolean };

export type UpdateLandlineMutationVariables = Exact<{
  accountId: string;
  landline: string;
}>;


export type UpdateLandlineMutation = { updateLandline: boolean };

export const ChangeMobileDocument = operation<ChangeMobileMutation, ChangeMobileMutationVariables>("mutation ChangeMobile ( $accountId: String! $mobile: String! ) { changeMobile ( accountId: $accountId mobile: $mobile ) }");

export const UpdateLandlineDocument = operation<UpdateLandlineMutation, UpdateLandlineMutationVariables>("mutation UpdateLandline ( $accountId: String! $landline: String! ) { updateLandline ( accountId: $accountId landline: $landline ) }");