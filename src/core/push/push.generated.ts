/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * One variable, matching `$token: String!` in the document below. A caller that leaves it out gets
 * a type error.
 */
export type RegisterPushNotificationsTokenMutationVariables = Exact<{
  token: string;
}>;


export type RegisterPushNotificationsTokenMutation = { registerPushNotificationsToken: boolean };

/**
 * With `never` as the value type, an empty object fits and any named variable is a type error.
 */
export type EnableAccountPushNotificationsMutationVariables = Exact<{ [key: string]: never; }>;


export type EnableAccountPushNotificationsMutation = { enableAccountPushNotifications: { enabled: boolean } };

export type DisableAccountPushNotificationsMutationVariables = Exact<{ [key: string]: never; }>;


export type DisableAccountPushNotificationsMutation = { disableAccountPushNotifications: { enabled: boolean } };


/**
 * `gql` parses the text when the module loads. The cast through `unknown` turns off the check
 * between text and types, so a change to the selection or the variables needs the same change in
 * the two types above.
 */
export const RegisterPushNotificationsTokenDocument = gql`
    mutation RegisterPushNotificationsToken($token: String!) {
  registerPushNotificationsToken(token: $token)
}
    ` as unknown as DocumentNode<RegisterPushNotificationsTokenMutation, RegisterPushNotificationsTokenMutationVariables>;
/**
 * The selection asks for `enabled` alone, so that is all the result type offers. Another field has
 * to be added in both places.
 */
export const EnableAccountPushNotificationsDocument = gql`
    mutation EnableAccountPushNotifications {
  enableAccountPushNotifications {
    enabled
  }
}
    ` as unknown as DocumentNode<EnableAccountPushNotificationsMutation, EnableAccountPushNotificationsMutationVariables>;
/**
 * Selects the same field as the mutation that enables, so callers can read both answers alike.
 */
export const DisableAccountPushNotificationsDocument = gql`
    mutation DisableAccountPushNotifications {
  disableAccountPushNotifications {
    enabled
  }
}
    ` as unknown as DocumentNode<DisableAccountPushNotificationsMutation, DisableAccountPushNotificationsMutationVariables>;
