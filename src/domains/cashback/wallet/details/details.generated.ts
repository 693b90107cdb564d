/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { mutationHook, operation } from '@/core/graphql/operations';
export type CbcEnrollForInAppChallengesMutationVariables = Exact<{ [key: string]: never; }>;


export type CbcEnrollForInAppChallengesMutation = { cbcEnrollForInAppChallenges: boolean };

export const CbcEnrollForInAppChallengesDocument = operation<CbcEnrollForInAppChallengesMutation, CbcEnrollForInAppChallengesMutationVariables>("mutation CbcEnrollForInAppChallenges {\n  cbcEnrollForInAppChallenges\n}");
export const useCbcEnrollForInAppChallengesMutation = mutationHook(CbcEnrollForInAppChallengesDocument);