/*
 * Takes the article's type from the query's answer, without the nulls at both levels.
 */
import type { SupportArticleWithMetaDataQuery } from './article.generated';

type Support = NonNullable<SupportArticleWithMetaDataQuery['digitalSupport']>;
export type Article = NonNullable<Support['supportArticleWithMetaData']>;
