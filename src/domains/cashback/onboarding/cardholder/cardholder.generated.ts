/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { mutationHook, operation } from '@/core/graphql/operations';
export type CbcSetCardHolderEmailMutationVariables = Exact<{
  cardHolderId: string;
  email: string;
}>;


export type CbcSetCardHolderEmailMutation = { cbcSetCardHolderEmail: boolean };

export type CbcSetCardHolderMobileMutationVariables = Exact<{
  cardHolderId: string;
  mobile: string;
}>;


export type CbcSetCardHolderMobileMutation = { cbcSetCardHolderMobile: boolean };

export type CbcVerifyCardHolderMobileMutationVariables = Exact<{
  cardHolderId: string;
  mobile: string;
  code: string;
}>;


export type CbcVerifyCardHolderMobileMutation = { cbcVerifyCardHolderMobile: boolean };

export type CbcSetCardHolderMarketingMutationVariables = Exact<{
  cardHolderId: string;
  optedIn: boolean;
}>;


export type CbcSetCardHolderMarketingMutation = { cbcSetCardHolderMarketing: { id: string, holderDetails: { optedInToMarketing: boolean | null } } | null };

export const CbcSetCardHolderEmailDocument = operation<CbcSetCardHolderEmailMutation, CbcSetCardHolderEmailMutationVariables>("mutation CbcSetCardHolderEmail($cardHolderId: ID!, $email: String!) {\n  cbcSetCardHolderEmail(cardHolderId: $cardHolderId, email: $email)\n}");
export const useCbcSetCardHolderEmailMutation = mutationHook(CbcSetCardHolderEmailDocument);

export const CbcSetCardHolderMobileDocument = operation<CbcSetCardHolderMobileMutation, CbcSetCardHolderMobileMutationVariables>("mutation CbcSetCardHolderMobile($cardHolderId: ID!, $mobile: String!) {\n  cbcSetCardHolderMobile(cardHolderId: $cardHolderId, mobile: $mobile)\n}");
export const useCbcSetCardHolderMobileMutation = mutationHook(CbcSetCardHolderMobileDocument);

export const CbcVerifyCardHolderMobileDocument = operation<CbcVerifyCardHolderMobileMutation, CbcVerifyCardHolderMobileMutationVariables>("mutation CbcVerifyCardHolderMobile($cardHolderId: ID!, $mobile: String!, $code: String!) {\n  cbcVerifyCardHolderMobile(\n    cardHolderId: $cardHolderId\n    mobile: $mobile\n    code: $code\n  )\n}");
export const useCbcVerifyCardHolderMobileMutation = mutationHook(CbcVerifyCardHolderMobileDocument);

export const CbcSetCardHolderMarketingDocument = operation<CbcSetCardHolderMarketingMutation, CbcSetCardHolderMarketingMutationVariables>("mutation CbcSetCardHolderMarketing($cardHolderId: ID!, $optedIn: Boolean!) {\n  cbcSetCardHolderMarketing(cardHolderId: $cardHolderId, optedIn: $optedIn) {\n    id\n    holderDetails {\n      optedInToMarketing\n    }\n  }\n}");
export const useCbcSetCardHolderMarketingMutation = mutationHook(CbcSetCardHolderMarketingDocument);