/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
export type RegisterPushNotificationsTokenMutationVariables = Exact<{
  token: string;
}>;


export type RegisterPushNotificationsTokenMutation = { registerPushNotificationsToken: boolean };

export type EnableAccountPushNotificationsMutationVariables = Exact<{ [key: string]: never; }>;


export type EnableAccountPushNotificationsMutation = { enableAccountPushNotifications: { enabled: boolean } };

export type DisableAccountPushNotificationsMutationVariables = Exact<{ [key: string]: never; }>;


export type DisableAccountPushNotificationsMutation = { disableAccountPushNotifications: { enabled: boolean } };

export const RegisterPushNotificationsTokenDocument = operation<RegisterPushNotificationsTokenMutation, RegisterPushNotificationsTokenMutationVariables>("mutation RegisterPushNotificationsToken ( $token: String! ) { registerPushNotificationsToken ( token: $token ) }");

export const EnableAccountPushNotificationsDocument = operation<EnableAccountPushNotificationsMutation, EnableAccountPushNotificationsMutationVariables>("mutation EnableAccountPushNotifications { enableAccountPushNotifications { enabled __typename } }");

export const DisableAccountPushNotificationsDocument = operation<DisableAccountPushNotificationsMutation, DisableAccountPushNotificationsMutationVariables>("mutation DisableAccountPushNotifications { disableAccountPushNotifications { enabled __typename } }");