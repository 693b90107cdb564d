/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * `LiveChat` leaves the intent out, while `useContactChannels` passes the article's, which can be
 * null or undefined.
 */
export type GetAvailableChannelsQueryVariables = Exact<{
  intent?: string | null | undefined;
}>;


/**
 * Each channel can be null by itself, and a web chat can still lack its queue, which is why
 * `LiveChat` checks both fields. `status` is a plain string, so the compiler doesn't notice a
 * misspelt value in a comparison. The waiting times are read as seconds by `formatWaitTime`.
 */
export type GetAvailableChannelsQuery = { availableContactChannels: { webChat: { status: string, estimatedWaitTime: number | null, queue_name: string | null, queueId: string | null } | null, messenger: { status: string } | null, phoneCall: { number: string | null, estimatedWaitTime: number | null } | null } | null };

export type SupportLiveChatQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `useContactChannels` reads `mobile` as the switch for live chat. A null on the way to it counts
 * as off.
 */
export type SupportLiveChatQuery = { contactChannels: { chatAvailability: { mobile: boolean } | null } | null };

/**
 * Neither can be null, so `ContactOptions` turns a missing intent or category into an empty string
 * before `useMessenger` sends them.
 */
export type SessionStoreMutationVariables = Exact<{
  category: string;
  intent: string;
}>;


/**
 * `useMessenger` doesn't read this answer: it opens the chat without waiting for it.
 */
export type SessionStoreMutation = { sessionStore: { success: boolean } };


/**
 * The cast ties the document to its types, and nothing checks that they agree. A field changed in
 * the query has to change in the type as well.
 */
export const GetAvailableChannelsDocument = gql`
    query GetAvailableChannels($intent: String) {
  availableContactChannels(intent: $intent) {
    webChat {
      status
      estimatedWaitTime
      queue_name
      queueId
    }
    messenger {
      status
    }
    phoneCall {
      number
      estimatedWaitTime
    }
  }
}
    ` as unknown as DocumentNode<GetAvailableChannelsQuery, GetAvailableChannelsQueryVariables>;
export const SupportLiveChatDocument = gql`
    query SupportLiveChat {
  contactChannels {
    chatAvailability {
      mobile
    }
  }
}
    ` as unknown as DocumentNode<SupportLiveChatQuery, SupportLiveChatQueryVariables>;
export const SessionStoreDocument = gql`
    mutation SessionStore($category: String!, $intent: String!) {
  sessionStore(category: $category, intent: $intent) {
    success
  }
}
    ` as unknown as DocumentNode<SessionStoreMutation, SessionStoreMutationVariables>;
export const useGetAvailableChannelsQuery = queryHook(GetAvailableChannelsDocument);
export const useSupportLiveChatQuery = queryHook(SupportLiveChatDocument);
