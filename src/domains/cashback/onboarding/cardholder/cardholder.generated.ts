/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcSetCardHolderEmailMutationVariables = Exact<{
  /**
   * Identifies the holder, not the card. The actions keep the card's id beside it for the cache
   * and for checking the outcome.
   */
  cardHolderId: string;
  email: string;
}>;


export type CbcSetCardHolderEmailMutation = { cbcSetCardHolderEmail: boolean };

/**
 * Asks for a number to be set. The API may answer with an error that a code is required, which
 * cardholderMobileChange turns into a normal result with the time of sending.
 */
export type CbcSetCardHolderMobileMutationVariables = Exact<{
  cardHolderId: string;
  mobile: string;
}>;


/**
 * The result is a bare boolean, so the response has no card fields for Apollo to merge. The new
 * number reaches the cache through showContact.
 */
export type CbcSetCardHolderMobileMutation = { cbcSetCardHolderMobile: boolean };

export type CbcVerifyCardHolderMobileMutationVariables = Exact<{
  cardHolderId: string;
  /**
   * The number is sent again together with the code, so it must be the one that the code was
   * requested for.
   */
  mobile: string;
  code: string;
}>;


export type CbcVerifyCardHolderMobileMutation = { cbcVerifyCardHolderMobile: boolean };

export type CbcSetCardHolderMarketingMutationVariables = Exact<{
  cardHolderId: string;
  /**
   * The wanted value itself, not an instruction to flip, so sending the same request twice asks
   * for the same state.
   */
  optedIn: boolean;
}>;


/**
 * Unlike the contact mutations, this one returns the card's id and the new preference, and
 * marketingChange itself writes nothing to the cache. The result can be null, and so can the
 * preference within it.
 */
export type CbcSetCardHolderMarketingMutation = { cbcSetCardHolderMarketing: { id: string, holderDetails: { optedInToMarketing: boolean | null } } | null };


/**
 * The cast changes types only. It ties the document to its result and variables, so that
 * client.mutate checks both.
 */
export const CbcSetCardHolderEmailDocument = gql`
    mutation CbcSetCardHolderEmail($cardHolderId: ID!, $email: String!) {
  cbcSetCardHolderEmail(cardHolderId: $cardHolderId, email: $email)
}
    ` as unknown as DocumentNode<CbcSetCardHolderEmailMutation, CbcSetCardHolderEmailMutationVariables>;
export const CbcSetCardHolderMobileDocument = gql`
    mutation CbcSetCardHolderMobile($cardHolderId: ID!, $mobile: String!) {
  cbcSetCardHolderMobile(cardHolderId: $cardHolderId, mobile: $mobile)
}
    ` as unknown as DocumentNode<CbcSetCardHolderMobileMutation, CbcSetCardHolderMobileMutationVariables>;
export const CbcVerifyCardHolderMobileDocument = gql`
    mutation CbcVerifyCardHolderMobile($cardHolderId: ID!, $mobile: String!, $code: String!) {
  cbcVerifyCardHolderMobile(
    cardHolderId: $cardHolderId
    mobile: $mobile
    code: $code
  )
}
    ` as unknown as DocumentNode<CbcVerifyCardHolderMobileMutation, CbcVerifyCardHolderMobileMutationVariables>;
export const CbcSetCardHolderMarketingDocument = gql`
    mutation CbcSetCardHolderMarketing($cardHolderId: ID!, $optedIn: Boolean!) {
  cbcSetCardHolderMarketing(cardHolderId: $cardHolderId, optedIn: $optedIn) {
    id
    holderDetails {
      optedInToMarketing
    }
  }
}
    ` as unknown as DocumentNode<CbcSetCardHolderMarketingMutation, CbcSetCardHolderMarketingMutationVariables>;
