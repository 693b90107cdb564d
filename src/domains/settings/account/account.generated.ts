/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * No variables can be passed: a key of any name would need a value of type never.
 */
export type WhoAmICustomerQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The customer can be null, and so can the pending information, but a customer always has an
 * accountNumber.
 */
export type WhoAmICustomerQuery = { whoAmI: { principal: { customer: { accountNumber: string, accountEmail: string | null, accountEmailPendingVerificationInfo: { pendingEmail: string | null, emailLinkExpired: boolean | null } | null } | null } } };

export type CorrespondenceDisplayAddressQueryVariables = Exact<{
  id: string;
}>;


/**
 * Null is possible at three levels: the account, its details and the single values.
 */
export type CorrespondenceDisplayAddressQuery = { accountPlatform: { customerAccount: { correspondenceDetails: { displayAddress: string | null, landline: string | null } | null } | null } };


/**
 * The double cast attaches the types without the compiler comparing them with the query's text. A
 * field added to one side only goes unnoticed until it is read.
 */
export const WhoAmICustomerDocument = gql`
    query WhoAmICustomer {
  whoAmI {
    principal {
      customer {
        accountNumber
        accountEmail
        accountEmailPendingVerificationInfo {
          pendingEmail
          emailLinkExpired
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<WhoAmICustomerQuery, WhoAmICustomerQueryVariables>;
/**
 * The id is a String!, which refuses null, and the settings screen skips the query while it has no
 * accountId. Tests inject faults by the operation name in this text, so renaming it affects them
 * as well.
 */
export const CorrespondenceDisplayAddressDocument = gql`
    query CorrespondenceDisplayAddress($id: String!) {
  accountPlatform {
    customerAccount(id: $id) {
      correspondenceDetails {
        displayAddress
        landline
      }
    }
  }
}
    ` as unknown as DocumentNode<CorrespondenceDisplayAddressQuery, CorrespondenceDisplayAddressQueryVariables>;
export const useWhoAmICustomerQuery = queryHook(WhoAmICustomerDocument);
export const useCorrespondenceDisplayAddressQuery = queryHook(CorrespondenceDisplayAddressDocument);
