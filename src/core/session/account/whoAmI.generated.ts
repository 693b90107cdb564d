/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type WhoAmIQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `customer` can be null, so readers have to check it first. `setAccountDetails` then leaves the
 * stored account as it is.
 */
export type WhoAmIQuery = { whoAmI: { token: { expiresAt: string }, principal: { customer: { accountID: string, accountNumber: string } | null } } };


/**
 * The cast isn't checked against the text: a field removed here would still be typed as present.
 */
export const WhoAmIDocument = gql`
    query WhoAmI {
  whoAmI {
    token {
      expiresAt
    }
    principal {
      customer {
        accountID
        accountNumber
      }
    }
  }
}
    ` as unknown as DocumentNode<WhoAmIQuery, WhoAmIQueryVariables>;
/**
 * Runs at module load, so even an import of the document alone builds this hook.
 */
export const useWhoAmIQuery = queryHook(WhoAmIDocument);
