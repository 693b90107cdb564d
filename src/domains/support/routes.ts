/*
 * Connects each support route to its component, its tab and, for most, a link path. GenericHelp
 * belongs to the Home tab and the others to the Support tab. GenericHelp and SendEmail have no
 * link entry.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { SupportArticleScreen } from './article/SupportArticleScreen';
import { CallUsScreen } from './call-us/CallUsScreen';
import { LiveChat } from './contact/LiveChat';
import { EmailSendScreen } from './email/EmailSendScreen';
import { SubjectSelection } from './email/SubjectSelection';
import { TopicSelection } from './email/TopicSelection';
import { FAQCategoryScreen } from './home/FAQCategoryScreen';
import { GenericHelpScreen } from './home/GenericHelpScreen';
import { HelpAndSupportScreen } from './home/HelpAndSupportScreen';
import { SupportRoutes } from './routeNames';

const stack = TabRoutes.Support;

/**
 * Components are given through functions, so the list doesn't read them until a function is
 * called.
 */
export const SupportNavigation: RouteEntry[] = [
  { name: SupportRoutes.GenericHelp, getComponent: () => GenericHelpScreen, stack: TabRoutes.Home },
  { name: SupportRoutes.Root, getComponent: () => HelpAndSupportScreen, link: 'home', stack },
  {
    name: SupportRoutes.LiveChat,
    getComponent: () => LiveChat,
    link: 'live-chat',
    linkParams: ['intent'],
    stack,
  },
  { name: SupportRoutes.CallUs, getComponent: () => CallUsScreen, link: 'call-us', stack },
  { name: SupportRoutes.EmailUsTopic, getComponent: () => TopicSelection, link: 'email-us', stack },
  {
    name: SupportRoutes.EmailUsSubject,
    getComponent: () => SubjectSelection,
    link: 'email-us-subject',
    stack,
  },
  { name: SupportRoutes.SendEmail, getComponent: () => EmailSendScreen, stack },
  {
    name: SupportRoutes.SupportFAQCategory,
    // The name in this path is text that anyone can write into a link, so the screen takes its
    // title from the loaded category instead.
    getComponent: () => FAQCategoryScreen,
    link: 'faq-category/:faqCategoryID/:faqCategoryName',
    stack,
  },
  {
    name: SupportRoutes.SupportArticle,
    // The path carries the id and title; the source and category are known only to navigation
    // inside the app.
    getComponent: () => SupportArticleScreen,
    link: 'article/:articleId/:articleTitle',
    stack,
  },
];
