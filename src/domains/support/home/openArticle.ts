/**
 * Types the callback with which article lists open an article.
 */
type Source = 'search_results' | 'suggested_article';
export type OpenArticle = (article: { id: string; title: string }, source: Source) => void;
