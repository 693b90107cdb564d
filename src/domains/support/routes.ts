import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { SupportRoutes } from './routeNames';

export const SupportNavigation: RouteEntry[] = [
  {
    name: SupportRoutes.GenericHelp,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Home,
  },
  {
    name: SupportRoutes.Root,
    getComponent: () => NotBuiltScreen,
    link: 'home',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.LiveChat,
    getComponent: () => NotBuiltScreen,
    link: 'live-chat',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.CallUs,
    getComponent: () => NotBuiltScreen,
    link: 'call-us',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.EmailUsTopic,
    getComponent: () => NotBuiltScreen,
    link: 'email-us',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.EmailUsSubject,
    getComponent: () => NotBuiltScreen,
    link: 'email-us-subject',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.SendEmail,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.SupportFAQCategory,
    getComponent: () => NotBuiltScreen,
    link: 'faq-category/:faqCategoryID/:faqCategoryName',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.SupportArticle,
    getComponent: () => NotBuiltScreen,
    link: 'article/:articleId/:articleTitle',
    stack: TabRoutes.Support,
  },
];
