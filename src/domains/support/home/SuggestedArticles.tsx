/*
 * Loads the suggested articles in a hook and draws them in a separate component, so the parent can
 * keep the result while the list is off the screen. A row also serves as the loading placeholder
 * and, after an error, as the retry.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { SearchEngine } from '@/core/graphql/schema.generated';
import { BubbleKit } from '@/components/bubble-kit';
import { Shimmer } from '@/components/loading';
import { useSupportArticlesQuery } from './home.generated';
import type { OpenArticle } from './openArticle';

/**
 * The query has no limit of its own, so the list is cut here: of eight articles, the first five
 * are shown.
 */
const MOST = 5;

export function useSuggestedArticles() {
  // Falls back to Google when the flag has no value.
  const usesGoogle = useBooleanFlagValue(FeatureId.SUPPORT_USE_GOOGLE_SEARCH, true);
  return useSupportArticlesQuery({
    variables: {
      suggested: true,
      searchEngine: usesGoogle ? SearchEngine.Google : SearchEngine.ElasticSearch,
    },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
}

type Props = { result: ReturnType<typeof useSuggestedArticles>; onSupportArticlePress: OpenArticle };

export function SuggestedArticles({ result, onSupportArticlePress }: Props) {
  const { data, loading, error, refetch } = result;
  // Missing data becomes an empty list, which leaves the title with no article rows.
  const articles = data?.digitalSupport?.supportArticles ?? [];
  return (
    <BubbleKit.Container.Spaced title="Suggested for you" mb="$2">
      {loading && (
        <Shimmer>
          <BubbleKit.Row.Navigate title="Loading your suggested articles" />
        </Shimmer>
      )}
      {!loading && error && (
        <BubbleKit.Row.Navigate
          title="We couldn’t load our suggestions"
          subtitle="Try again"
          onPress={() => void refetch().catch(() => {})}
        />
      )}
      {articles.slice(0, MOST).map((article) => (
        <BubbleKit.Row.Navigate
          key={article.id}
          title={article.title}
          onPress={() => onSupportArticlePress(article, 'suggested_article')}
        />
      ))}
    </BubbleKit.Container.Spaced>
  );
}
