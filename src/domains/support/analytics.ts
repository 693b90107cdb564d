/*
 * Declares the support area's analytics events and the article entity that can accompany them,
 * then exports the tracking hooks made from them. The data types given here are what callers must
 * supply.
 */
import { entities, events, withData } from '@/core/analytics/events';
import type { InteractionChannel, InteractionOption } from './HelpV1';

const HELP = 'ro.zo.va.help-and-support';

/**
 * All fields are optional, as callers know different parts of an article. The feedback form, for
 * instance, sends an intent but no revision.
 */
type Article = {
  article_id?: string;
  article_title?: string;
  article_revision?: string;
  article_intent?: string;
};

/**
 * The keys determine the names of the hooks: `help_searched` becomes `useTrackHelpSearched`, and
 * the entity `help_article` becomes `helpArticleEntity`. Renaming a key therefore breaks the
 * exports below.
 */
export const supportEvents = {
  ...events(HELP, {
    support_homepage_viewed: '1-0-0',
    faq_category_clicked: withData<{ category: string }>('1-0-0'),
    help_searched: withData<{ search_query: string; search_results: string }>('1-0-3'),
    help_article_viewed: withData<{ interaction_available: 'true' | 'false' }>('1-0-0'),
    help_article_had_interaction: withData<{
      interaction_option: InteractionOption;
      interaction_detail: string;
    }>('1-0-0'),
    help_article_rated: withData<{ rating: 'Yes' | 'No' }>('1-0-0'),
    help_article_feedback_submitted: withData<{ feedback_category: string; feedback_detail: string }>(
      '1-0-0',
    ),
    help_contact_options_displayed: withData<{
      /**
       * Real booleans here, whereas `interaction_available` above takes the texts 'true' and
       * 'false'.
       */
      call_offered: boolean;
      chat_offered: boolean;
      email_offered: boolean;
    }>('1-0-1'),
    help_contact_initiated: withData<{ interaction_channel: InteractionChannel } & Article>('1-0-0'),
  }),
  ...entities(HELP, { help_article: withData<Article>('1-0-0') }),
};

export const {
  helpArticleEntity,
  useTrackFaqCategoryClicked,
  useTrackHelpArticleFeedbackSubmitted,
  useTrackHelpArticleHadInteraction,
  useTrackHelpArticleRated,
  useTrackHelpArticleViewedOnce,
  useTrackHelpContactInitiated,
  useTrackHelpContactOptionsDisplayed,
  useTrackHelpSearched,
  useTrackSupportHomepageViewed,
} = supportEvents;
