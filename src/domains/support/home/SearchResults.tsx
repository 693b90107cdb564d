/*
 * Runs a search for the given text and shows one of four things: a loader, an error with a retry,
 * a message that nothing was found, or the articles. When a request ends, it also reports the
 * search to the analytics and has a screen reader announce the results.
 */
import { useEffect, useEffectEvent } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { SearchEngine } from '@/core/graphql/schema.generated';
import { BubbleKit } from '@/components/bubble-kit';
import { EmptyPage } from '@/components/empty-page';
import { Button, Loader, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';
import { useTrackHelpSearched } from '../analytics';
import type { OpenArticle } from './openArticle';
import { useSupportArticlesQuery } from './home.generated';

type Props = { searchText: string; onSupportArticlePress: OpenArticle };

/** The articles for a search text. The results of an earlier text disappear when a new search starts. */
export function SearchResults({ searchText, onSupportArticlePress }: Props) {
  // The fallback here is false, unlike that of the suggestions, so without a flag value the two
  // lists use different engines.
  const usesGoogle = useBooleanFlagValue(FeatureId.SUPPORT_USE_GOOGLE_SEARCH, false);
  const { data, loading, error, refetch } = useSupportArticlesQuery({
    variables: { searchText, searchEngine: usesGoogle ? SearchEngine.Google : SearchEngine.ElasticSearch },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const articles = data?.digitalSupport?.supportArticles ?? [];

  const trackSearched = useTrackHelpSearched();
  // Reads the number of articles at the time of the call, without making that number a reason to
  // report again.
  const report = useEffectEvent((question: string) =>
    trackSearched({ search_query: question, search_results: String(articles.length) }),
  );
  // Runs again when loading ends, so a retry is reported as a search of its own. A failed search
  // has no articles and counts as “0”.
  useEffect(() => {
    if (!loading) report(searchText);
  }, [loading, searchText]);

  const title = `Results for “${searchText}”`;
  // The empty text stands for no announcement. The error and the empty page have live roles of
  // their own.
  useAnnouncement(loading || error || articles.length === 0 ? '' : title);

  if (loading) return <Loader testID="loader" />;
  if (error) {
    return (
      <>
        <Typography role="alert" gutterBottom>
          We couldn’t search for “{searchText}”.
        </Typography>
        <Button mode="outlined" onPress={() => void refetch().catch(() => {})}>
          Try again
        </Button>
      </>
    );
  }
  if (articles.length === 0) {
    return (
      <EmptyPage aria-live="polite">
        {`Sorry, we can't find any results for “${searchText}”. Try searching for something else or browsing our FAQs.`}
      </EmptyPage>
    );
  }
  return (
    <BubbleKit.Container.Spaced title={title} mb="$2">
      {articles.map((article) => (
        <BubbleKit.Row.Navigate
          key={article.id}
          title={article.title}
          onPress={() => onSupportArticlePress(article, 'search_results')}
        />
      ))}
    </BubbleKit.Container.Spaced>
  );
}
