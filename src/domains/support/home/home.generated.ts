/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * An index signature of never means that the query takes no variables.
 */
export type SupportArticleFaqCategoriesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Any level may be null, from the whole answer down to a name, which is why the screens read it
 * with optional chaining and fall back to an empty list.
 */
export type SupportArticleFaqCategoriesQuery = { digitalSupport: { supportArticleFAQCategories: Array<{ id: string, name: string | null, faqCategories: Array<{ name: string | null }> | null }> | null } | null };

/**
 * All are optional because one query serves three uses: a search sends the text, the suggestions
 * set the flag, and a category sends its id.
 */
export type SupportArticlesQueryVariables = Exact<{
  searchText?: string | null | undefined;
  suggested?: boolean | null | undefined;
  faqCategoryID?: string | null | undefined;
  searchEngine?: Types.SearchEngine | null | undefined;
}>;


/**
 * The outer faqCategory wraps an inner one, and the inner name is what the category screen groups
 * by.
 */
export type SupportArticlesQuery = { digitalSupport: { supportArticles: Array<{ id: string, title: string, faqCategory: { faqCategory: { name: string | null } | null } | null }> | null } | null };


/**
 * The cast ties the types to the document but checks nothing at run time, so selection and type
 * have to change together.
 */
export const SupportArticleFaqCategoriesDocument = gql`
    query SupportArticleFaqCategories {
  digitalSupport {
    supportArticleFAQCategories {
      id
      name
      faqCategories {
        name
      }
    }
  }
}
    ` as unknown as DocumentNode<SupportArticleFaqCategoriesQuery, SupportArticleFaqCategoriesQueryVariables>;
/**
 * Names the operation SupportArticles for searches, suggestions and categories alike; the tests
 * inject faults by that name.
 */
export const SupportArticlesDocument = gql`
    query SupportArticles($searchText: String, $suggested: Boolean, $faqCategoryID: String, $searchEngine: SearchEngine) {
  digitalSupport {
    supportArticles(
      searchText: $searchText
      suggested: $suggested
      faqCategoryID: $faqCategoryID
      searchEngine: $searchEngine
    ) {
      id
      title
      faqCategory {
        faqCategory {
          name
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<SupportArticlesQuery, SupportArticlesQueryVariables>;
export const useSupportArticleFaqCategoriesQuery = queryHook(SupportArticleFaqCategoriesDocument);
export const useSupportArticlesQuery = queryHook(SupportArticlesDocument);
