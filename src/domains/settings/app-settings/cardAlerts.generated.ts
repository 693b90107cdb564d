/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables: every key has the type never, so an object with any property is
 * rejected.
 */
export type GetCbcAccountForCashbackCardPushNotificationsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The preferences are null for an account without a stored choice. useCardAlerts shows that as
 * off, while fetchIsOn returns undefined, which matches neither true nor false and so confirms no
 * change.
 */
export type GetCbcAccountForCashbackCardPushNotificationsQuery = { account: { accountID: string, pushNotificationsPreferences: { enabled: boolean } | null } };


/**
 * The cast ties the result and variable types to the document, so callers needn't name them. The
 * tests' faults refer to the operation by its name.
 */
export const GetCbcAccountForCashbackCardPushNotificationsDocument = gql`
    query GetCbcAccountForCashbackCardPushNotifications {
  account {
    accountID
    pushNotificationsPreferences {
      enabled
    }
  }
}
    ` as unknown as DocumentNode<GetCbcAccountForCashbackCardPushNotificationsQuery, GetCbcAccountForCashbackCardPushNotificationsQueryVariables>;
/**
 * Reads the same document that fetchIsOn requests, which is how a fresh answer there reaches the
 * mounted switch.
 */
export const useGetCbcAccountForCashbackCardPushNotificationsQuery = queryHook(GetCbcAccountForCashbackCardPushNotificationsDocument);
