import { route } from '@/app/navigation/route';

export const SupportRoutes = {
  Root: route('HelpAndSupport'),
  CallUs: route('SupportCallUs'),
  EmailUsTopic: route('SupportEmailUsTopic'),
  EmailUsSubject: route('SupportEmailUsSubject'),
  LiveChat: route('SupportLiveChat'),
  SendEmail: route('SupportSendEmail'),
  SupportFAQCategory: route<{ faqCategoryID: string; faqCategoryName: string }>('SupportFAQCategory'),
  GenericHelp: route('GenericHelp'),
  SupportArticle: route<{ articleId: string; articleTitle?: string }>('SupportArticle'),
};

export default SupportRoutes;
