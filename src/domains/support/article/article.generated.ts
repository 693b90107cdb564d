/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
export type SupportArticleWithMetaDataQueryVariables = Exact<{
  articleId: string;
  theme: Types.SupportArticleContentTheme;
}>;


export type SupportArticleWithMetaDataQuery = { digitalSupport: { supportArticleWithMetaData: { id: string, title: string, intent: string | null, hideFeedback: boolean | null, content: { html: string | null, faqCategory: { name: string | null } | null } | null } | null } | null };

export type SaveCustomerFeedbackMutationVariables = Exact<{
  feedback: string;
  freetext?: string | null | undefined;
  id: string;
  accountNumber: string;
  channel: string;
  submittedTime: string;
}>;


export type SaveCustomerFeedbackMutation = { saveCustomerFeedback: { success: boolean } };

export const SupportArticleWithMetaDataDocument = operation<SupportArticleWithMetaDataQuery, SupportArticleWithMetaDataQueryVariables>("query SupportArticleWithMetaData($articleId: String!, $theme: SupportArticleContentTheme!) {\n  digitalSupport {\n    supportArticleWithMetaData(articleId: $articleId, theme: $theme) {\n      id\n      title\n      intent\n      hideFeedback\n      content {\n        html\n        faqCategory {\n          name\n        }\n      }\n    }\n  }\n}");
export const useSupportArticleWithMetaDataQuery = queryHook(SupportArticleWithMetaDataDocument);
export const useSupportArticleWithMetaDataLazyQuery = lazyQueryHook(SupportArticleWithMetaDataDocument);

export const SaveCustomerFeedbackDocument = operation<SaveCustomerFeedbackMutation, SaveCustomerFeedbackMutationVariables>("mutation SaveCustomerFeedback($feedback: String!, $freetext: String, $id: String!, $accountNumber: String!, $channel: String!, $submittedTime: String!) {\n  saveCustomerFeedback(\n    feedback: $feedback\n    freetext: $freetext\n    id: $id\n    accountNumber: $accountNumber\n    channel: $channel\n    submittedTime: $submittedTime\n  ) {\n    success\n  }\n}");
export const useSaveCustomerFeedbackMutation = mutationHook(SaveCustomerFeedbackDocument);