/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Has the same three fields as the query's variables below, so `useSurveyTracking` can supply both
 * operations.
 */
export type TrackCustomerMutationVariables = Exact<{
  accountNumber: string;
  name: Types.TrackingEventName;
  origin: Types.TrackingEventOrigin;
}>;


/**
 * Both `recodedAt` and its `date` can be null, so a reader has to allow for a record without a
 * day. The field names are those that the document below asks for, and the two must change
 * together.
 */
export type TrackCustomerMutation = { trackCustomer: { recodedAt: { date: string | null } | null } };

export type GetFirstCustomerTrackingQueryVariables = Exact<{
  accountNumber: string;
  name: Types.TrackingEventName;
  origin: Types.TrackingEventOrigin;
}>;


/**
 * The record itself isn't nullable: a customer without one gets an error instead of data, which
 * the caller handles apart.
 */
export type GetFirstCustomerTrackingQuery = { getFirstCustomerTracking: { recodedAt: { date: string | null } | null } };


/**
 * Saves a survey event for the account. The cast changes nothing at run time; it only ties the
 * result and variable types to the document, so that `client.mutate` can check them.
 */
export const TrackCustomerDocument = gql`
    mutation TrackCustomer($accountNumber: String!, $name: TrackingEventName!, $origin: TrackingEventOrigin!) {
  trackCustomer(accountNumber: $accountNumber, name: $name, origin: $origin) {
    recodedAt {
      date
    }
  }
}
    ` as unknown as DocumentNode<TrackCustomerMutation, TrackCustomerMutationVariables>;
/**
 * The operation name in this text is also the one by which the feedback test finds the request in
 * the sandbox's log.
 */
export const GetFirstCustomerTrackingDocument = gql`
    query GetFirstCustomerTracking($accountNumber: String!, $name: TrackingEventName!, $origin: TrackingEventOrigin!) {
  getFirstCustomerTracking(
    accountNumber: $accountNumber
    name: $name
    origin: $origin
  ) {
    recodedAt {
      date
    }
  }
}
    ` as unknown as DocumentNode<GetFirstCustomerTrackingQuery, GetFirstCustomerTrackingQueryVariables>;
/**
 * Takes its result and variable types from the document. The survey's hook passes `skip`, so
 * nothing is asked unless the survey was put off.
 */
export const useGetFirstCustomerTrackingQuery = queryHook(GetFirstCustomerTrackingDocument);
