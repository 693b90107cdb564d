/*
 * Names the support screens and types the parameters that each takes, so that a navigation with
 * wrong parameters fails to compile.
 */
import { route } from '@/core/navigation/route';
import type { EmailSubject, EmailTopic } from './email/emailTopics';

export const SupportRoutes = {
  Root: route('HelpAndSupport'),
  CallUs: route<{ phoneCall?: { number: string | null } }>('SupportCallUs'),
  EmailUsTopic: route('SupportEmailUsTopic'),
  EmailUsSubject: route<{ topic: EmailTopic }>('SupportEmailUsSubject'),
  LiveChat: route<{ intent?: string }>('SupportLiveChat'),
  SendEmail: route<{ topic: EmailTopic; subject: EmailSubject }>('SupportSendEmail'),
  SupportFAQCategory: route<{ faqCategoryID: string; faqCategoryName: string }>('SupportFAQCategory'),
  GenericHelp: route('GenericHelp'),
  SupportArticle: route<{
    articleId: string;
    /**
     * Optional, as are the fields below: the tests open articles with an id alone.
     */
    articleTitle?: string;
    /**
     * Has to accept the sources in openArticle.ts, which the home screen passes on.
     */
    source?: 'search_results' | 'suggested_article';
    faqCategoryID?: string;
    faqCategoryName?: string;
  }>('SupportArticle'),
};
