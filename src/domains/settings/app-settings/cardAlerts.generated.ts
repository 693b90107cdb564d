/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../app/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/app/graphql/operations';
export type GetCbcAccountForCashbackCardPushNotificationsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcAccountForCashbackCardPushNotificationsQuery = { account: { accountID: string, pushNotificationsPreferences: { enabled: boolean } | null } };

export type RegisterPushNotificationsTokenMutationVariables = Exact<{
  token: string;
}>;


export type RegisterPushNotificationsTokenMutation = { registerPushNotificationsToken: boolean };

export type EnableAccountPushNotificationsMutationVariables = Exact<{ [key: string]: never; }>;


export type EnableAccountPushNotificationsMutation = { enableAccountPushNotifications: { enabled: boolean } };

export type DisableAccountPushNotificationsMutationVariables = Exact<{ [key: string]: never; }>;


export type DisableAccountPushNotificationsMutation = { disableAccountPushNotifications: { enabled: boolean } };

export const GetCbcAccountForCashbackCardPushNotificationsDocument = operation<GetCbcAccountForCashbackCardPushNotificationsQuery, GetCbcAccountForCashbackCardPushNotificationsQueryVariables>("query GetCbcAccountForCashbackCardPushNotifications {\n  account {\n    accountID\n    pushNotificationsPreferences {\n      enabled\n    }\n  }\n}");
export const useGetCbcAccountForCashbackCardPushNotificationsQuery = queryHook(GetCbcAccountForCashbackCardPushNotificationsDocument);
export const useGetCbcAccountForCashbackCardPushNotificationsLazyQuery = lazyQueryHook(GetCbcAccountForCashbackCardPushNotificationsDocument);

export const RegisterPushNotificationsTokenDocument = operation<RegisterPushNotificationsTokenMutation, RegisterPushNotificationsTokenMutationVariables>("mutation RegisterPushNotificationsToken($token: String!) {\n  registerPushNotificationsToken(token: $token)\n}");
export const useRegisterPushNotificationsTokenMutation = mutationHook(RegisterPushNotificationsTokenDocument);

export const EnableAccountPushNotificationsDocument = operation<EnableAccountPushNotificationsMutation, EnableAccountPushNotificationsMutationVariables>("mutation EnableAccountPushNotifications {\n  enableAccountPushNotifications {\n    enabled\n  }\n}");
export const useEnableAccountPushNotificationsMutation = mutationHook(EnableAccountPushNotificationsDocument);

export const DisableAccountPushNotificationsDocument = operation<DisableAccountPushNotificationsMutation, DisableAccountPushNotificationsMutationVariables>("mutation DisableAccountPushNotifications {\n  disableAccountPushNotifications {\n    enabled\n  }\n}");
export const useDisableAccountPushNotificationsMutation = mutationHook(DisableAccountPushNotificationsDocument);