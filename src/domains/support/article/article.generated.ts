/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Both are required. The server gets the theme as well as the id, so the HTML it returns belongs
 * to one theme.
 */
export type SupportArticleWithMetaDataQueryVariables = Exact<{
  articleId: string;
  theme: Types.SupportArticleContentTheme;
}>;


/**
 * Null is possible at each level down to `html`, so readers need optional chaining all the way.
 * Once there is an article, its `id` and `title` are always set.
 */
export type SupportArticleWithMetaDataQuery = { digitalSupport: { supportArticleWithMetaData: { id: string, title: string, intent: string | null, hideFeedback: boolean | null, content: { html: string | null, faqCategory: { name: string | null } | null } | null } | null } | null };

/**
 * Only `freetext` can be left out. `sendFeedback` turns an empty description into undefined, which
 * JSON omits. `submittedTime` is plain text, formatted on the device.
 */
export type SaveCustomerFeedbackMutationVariables = Exact<{
  feedback: string;
  freetext?: string | null | undefined;
  id: string;
  accountNumber: string;
  channel: string;
  submittedTime: string;
}>;


export type SaveCustomerFeedbackMutation = { saveCustomerFeedback: { success: boolean } };


/**
 * The cast goes through `unknown`, so the compiler can't compare these fields with the types
 * above. A field added here must be added there too.
 */
export const SupportArticleWithMetaDataDocument = gql`
    query SupportArticleWithMetaData($articleId: String!, $theme: SupportArticleContentTheme!) {
  digitalSupport {
    supportArticleWithMetaData(articleId: $articleId, theme: $theme) {
      id
      title
      intent
      hideFeedback
      content {
        html
        faqCategory {
          name
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<SupportArticleWithMetaDataQuery, SupportArticleWithMetaDataQueryVariables>;
/**
 * `sendFeedback` passes this to `client.mutate` instead of a hook, so it can run outside a
 * component.
 */
export const SaveCustomerFeedbackDocument = gql`
    mutation SaveCustomerFeedback($feedback: String!, $freetext: String, $id: String!, $accountNumber: String!, $channel: String!, $submittedTime: String!) {
  saveCustomerFeedback(
    feedback: $feedback
    freetext: $freetext
    id: $id
    accountNumber: $accountNumber
    channel: $channel
    submittedTime: $submittedTime
  ) {
    success
  }
}
    ` as unknown as DocumentNode<SaveCustomerFeedbackMutation, SaveCustomerFeedbackMutationVariables>;
/**
 * Ties the hook to its document, so callers give only variables and options.
 */
export const useSupportArticleWithMetaDataQuery = queryHook(SupportArticleWithMetaDataDocument);
