/*
 * Loads the article that the route names and draws its HTML, with a feedback part below it if the
 * article allows that. `SupportArticleScreen` deals with loading, errors and reloads, and mounts
 * `ArticleBody` only when there is an article. `ArticleBody` reports the view and the
 * interactions, and sends taps on: addresses to `openURL`, names of app screens to `openScreen`.
 */
import { useEffect, useEffectEvent } from 'react';
import { SupportArticleContentTheme } from '@/core/graphql/schema.generated';
import {
  GlobalModalRoutes,
  isLinked,
  keepLinkParams,
  RootNavigation,
  TabRoutes,
  useRouteParams,
} from '@/core/navigation';
import { openURL } from '@/components/calling';
import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { needing } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useDarkMode } from '@/design-system/first';
import {
  helpArticleEntity,
  useTrackHelpArticleHadInteraction,
  useTrackHelpArticleViewedOnce,
} from '../analytics';
import type { InteractionOption } from '../HelpV1';
import { SupportRoutes } from '../routeNames';
import { useSupportArticleWithMetaDataQuery } from './article.generated';
import type { Article } from './types';
import { Feedback } from './Feedback';
import { HTMLRenderer } from './html/HTMLRenderer';

export function SupportArticleScreen() {
  const { articleId } = useRouteParams(SupportRoutes.SupportArticle);
  const theme = useDarkMode() ? SupportArticleContentTheme.Dark : SupportArticleContentTheme.Light;
  // With 'no-cache', Apollo neither reads the reply from its cache nor stores it there. The theme
  // is a variable, so a change of colour mode is a new request.
  const result = useSupportArticleWithMetaDataQuery({
    variables: { articleId, theme },
    fetchPolicy: 'no-cache',
  });
  // A new colour mode loads the article again. The old one stays meanwhile, with the entries in its feedback form.
  const shown = result.data ?? result.previousData;
  const article = shown?.digitalSupport?.supportArticleWithMetaData;
  // When the route gets another id, `previousData` still holds the article of the old one.
  // Comparing the ids leaves the handler without data then, so the old article doesn't appear
  // under the new id. A reload for another theme has the same id and stays visible.
  const isOther = article && article.id !== articleId;
  return (
    <NavigationContainer title="Help & support">
      <ResponseHandler
        data={needing({ ...result, data: isOther ? undefined : shown }, article?.content?.html)}
        title="Loading your article..."
        errorComponent={ArticleError}
      >
        {article && <ArticleBody key={articleId} article={article} />}
      </ResponseHandler>
    </NavigationContainer>
  );
}

const ArticleError = ({ onTryAgain }: { onTryAgain?: () => void }) => (
  <ErrorScreen
    testID="article-error"
    title="Error while loading the article"
    description="Please retry or try again later"
    onRetry={onTryAgain}
  />
);

/**
 * Without `Root`, `openScreen` can't match that name as a tab.
 */
const { Root: _, ...tabs } = TabRoutes;

/**
 * Opens a tab or screen that an article names. Articles can only open the screens that links can open, with the
 * parameters that links can set. An article for a later version of the app may name an unknown screen.
 */
function openScreen(name: string, params: Record<string, string>) {
  // Tabs are tried first, and they open without the parameters. The name is compared with the
  // values of the routes, not with their keys.
  const tab = Object.values(tabs).find((candidate) => candidate === name);
  if (tab) RootNavigation.openTabAtStart(tab);
  else if (isLinked(name)) RootNavigation.open(name, keepLinkParams(name, params));
  else RootNavigation.navigateToPath(GlobalModalRoutes.NotFound, undefined, name);
}

/** Tags of links, buttons and videos. */
const INTERACTIONS = ['<ctabutton', '<vimeo', '<a'];

/**
 * Its key is the article id, so another article mounts a new instance with fresh state, while a
 * new theme only changes the props.
 */
function ArticleBody({ article }: { article: Article }) {
  const { id, title, intent, content, hideFeedback } = article;
  const html = content?.html ?? '';
  const trackViewed = useTrackHelpArticleViewedOnce();
  const trackInteraction = useTrackHelpArticleHadInteraction();
  // A function, so that each event describes the article as it is at that moment. An intent of
  // null is sent as ''.
  const about = () => ({
    contexts: [
      helpArticleEntity({
        article_id: id,
        article_title: title,
        article_revision: '',
        article_intent: intent ?? '',
      }),
    ],
  });
  // An effect event reads the latest props without being a dependency. The effect below can
  // therefore have an empty list and run once per mount, and HTML that arrives for another theme
  // doesn't count as a second view.
  const reportView = useEffectEvent(() => {
    const isInteractive = INTERACTIONS.some((text) => html.includes(text));
    trackViewed({ interaction_available: isInteractive ? 'true' : 'false' }, about());
  });
  useEffect(() => reportView(), []);

  const report = (interaction_option: InteractionOption, interaction_detail: string) =>
    trackInteraction({ interaction_option, interaction_detail }, about());
  // Takes the option first, so links and buttons share one handler and differ only in what is
  // reported. The report comes before the address is opened.
  const follow = (option: InteractionOption) => (href: string) => {
    report(option, href);
    openURL(href);
  };
  // Feedback needs an explicit false: null hides it just as true does. Videos are only reported,
  // since they play within the article.
  return (
    <>
      <HTMLRenderer
        html={html}
        onLinkPress={follow('Hyperlink')}
        onCTAButtonPress={follow('CallToAction')}
        onVideoPlay={(url) => report('Video', url)}
        navigateTo={openScreen}
      />
      {hideFeedback === false && <Feedback article={article} />}
    </>
  );
}
