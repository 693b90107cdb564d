import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { SupportRoutes } from './routeNames';

export const SupportNavigation: RouteEntry[] = [
  {
    name: SupportRoutes.GenericHelp,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Home,
  },
  {
    name: SupportRoutes.Root,
    get component() {
      return NotBuiltScreen;
    },
    link: 'home',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.LiveChat,
    get component() {
      return NotBuiltScreen;
    },
    link: 'live-chat',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.CallUs,
    get component() {
      return NotBuiltScreen;
    },
    link: 'call-us',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.EmailUsTopic,
    get component() {
      return NotBuiltScreen;
    },
    link: 'email-us',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.EmailUsSubject,
    get component() {
      return NotBuiltScreen;
    },
    link: 'email-us-subject',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.SendEmail,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.SupportFAQCategory,
    get component() {
      return NotBuiltScreen;
    },
    link: 'faq-category/:faqCategoryID/:faqCategoryName',
    stack: TabRoutes.Support,
  },
  {
    name: SupportRoutes.SupportArticle,
    get component() {
      return NotBuiltScreen;
    },
    link: 'article/:articleId/:articleTitle',
    stack: TabRoutes.Support,
  },
];
