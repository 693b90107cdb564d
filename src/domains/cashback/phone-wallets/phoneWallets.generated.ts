/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../app/graphql/schema.generated';

import { mutationHook, operation } from '@/app/graphql/operations';
export type CbcGenerateTimeBasedSecretMutationVariables = Exact<{
  cardId: string;
}>;


export type CbcGenerateTimeBasedSecretMutation = { cbcGenerateTimeBasedSecret: string | null };

export const CbcGenerateTimeBasedSecretDocument = operation<CbcGenerateTimeBasedSecretMutation, CbcGenerateTimeBasedSecretMutationVariables>("mutation CbcGenerateTimeBasedSecret($cardId: ID!) {\n  cbcGenerateTimeBasedSecret(cardId: $cardId)\n}");
export const useCbcGenerateTimeBasedSecretMutation = mutationHook(CbcGenerateTimeBasedSecretDocument);