/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetAvailableChannelsQueryVariables = Exact<{
  intent?: string | null | undefined;
}>;


export type GetAvailableChannelsQuery = { availableContactChannels: { webChat: { status: string, estimatedWaitTime: number | null, queue_name: string | null, queueId: string | null } | null, messenger: { status: string } | null, phoneCall: { number: string | null, estimatedWaitTime: number | null } | null } | null };

export type SupportLiveChatQueryVariables = Exact<{ [key: string]: never; }>;


export type SupportLiveChatQuery = { contactChannels: { chatAvailability: { mobile: boolean } | null } | null };

export type SessionStoreMutationVariables = Exact<{
  category: string;
  intent: string;
}>;


export type SessionStoreMutation = { sessionStore: { success: boolean } };

export const GetAvailableChannelsDocument = operation<GetAvailableChannelsQuery, GetAvailableChannelsQueryVariables>("query GetAvailableChannels ( $intent: String ) { availableContactChannels ( intent: $intent ) { webChat { status estimatedWaitTime queue_name queueId __typename } messenger { status __typename } phoneCall { number estimatedWaitTime __typename } __typename } }");
export const useGetAvailableChannelsQuery = queryHook(GetAvailableChannelsDocument);

export const SupportLiveChatDocument = operation<SupportLiveChatQuery, SupportLiveChatQueryVariables>("query SupportLiveChat { contactChannels { chatAvailability { mobile __typename } __typename } }");
export const useSupportLiveChatQuery = queryHook(SupportLiveChatDocument);

export const SessionStoreDocument = operation<SessionStoreMutation, SessionStoreMutationVariables>("mutation SessionStore ( $category: String! $intent: String! ) { sessionStore ( category: $category intent: $intent ) { success __typename } }");