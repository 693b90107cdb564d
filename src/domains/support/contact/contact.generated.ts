/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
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

export const GetAvailableChannelsDocument = operation<GetAvailableChannelsQuery, GetAvailableChannelsQueryVariables>("query GetAvailableChannels($intent: String) {\n  availableContactChannels(intent: $intent) {\n    webChat {\n      status\n      estimatedWaitTime\n      queue_name\n      queueId\n    }\n    messenger {\n      status\n    }\n    phoneCall {\n      number\n      estimatedWaitTime\n    }\n  }\n}");
export const useGetAvailableChannelsQuery = queryHook(GetAvailableChannelsDocument);
export const useGetAvailableChannelsLazyQuery = lazyQueryHook(GetAvailableChannelsDocument);

export const SupportLiveChatDocument = operation<SupportLiveChatQuery, SupportLiveChatQueryVariables>("query SupportLiveChat {\n  contactChannels {\n    chatAvailability {\n      mobile\n    }\n  }\n}");
export const useSupportLiveChatQuery = queryHook(SupportLiveChatDocument);
export const useSupportLiveChatLazyQuery = lazyQueryHook(SupportLiveChatDocument);

export const SessionStoreDocument = operation<SessionStoreMutation, SessionStoreMutationVariables>("mutation SessionStore($category: String!, $intent: String!) {\n  sessionStore(category: $category, intent: $intent) {\n    success\n  }\n}");
export const useSessionStoreMutation = mutationHook(SessionStoreDocument);