/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type SupportArticleFaqCategoriesQueryVariables = Exact<{ [key: string]: never; }>;


export type SupportArticleFaqCategoriesQuery = { digitalSupport: { supportArticleFAQCategories: Array<{ id: string, name: string | null, faqCategories: Array<{ name: string | null }> | null }> | null } | null };

export type SupportArticlesQueryVariables = Exact<{
  searchText?: string | null | undefined;
  suggested?: boolean | null | undefined;
  faqCategoryID?: string | null | undefined;
  searchEngine?: Types.SearchEngine | null | undefined;
}>;


export type SupportArticlesQuery = { digitalSupport: { supportArticles: Array<{ id: string, title: string, faqCategory: { faqCategory: { name: string | null } | null } | null }> | null } | null };

export const SupportArticleFaqCategoriesDocument = operation<SupportArticleFaqCategoriesQuery, SupportArticleFaqCategoriesQueryVariables>("query SupportArticleFaqCategories {\n  digitalSupport {\n    supportArticleFAQCategories {\n      id\n      name\n      faqCategories {\n        name\n      }\n    }\n  }\n}");
export const useSupportArticleFaqCategoriesQuery = queryHook(SupportArticleFaqCategoriesDocument);
export const useSupportArticleFaqCategoriesLazyQuery = lazyQueryHook(SupportArticleFaqCategoriesDocument);

export const SupportArticlesDocument = operation<SupportArticlesQuery, SupportArticlesQueryVariables>("query SupportArticles($searchText: String, $suggested: Boolean, $faqCategoryID: String, $searchEngine: SearchEngine) {\n  digitalSupport {\n    supportArticles(\n      searchText: $searchText\n      suggested: $suggested\n      faqCategoryID: $faqCategoryID\n      searchEngine: $searchEngine\n    ) {\n      id\n      title\n      faqCategory {\n        faqCategory {\n          name\n        }\n      }\n    }\n  }\n}");
export const useSupportArticlesQuery = queryHook(SupportArticlesDocument);
export const useSupportArticlesLazyQuery = lazyQueryHook(SupportArticlesDocument);