export const SupportRoutes = {
  Root: 'HelpAndSupport',
  CallUs: 'SupportCallUs',
  EmailUsTopic: 'SupportEmailUsTopic',
  EmailUsSubject: 'SupportEmailUsSubject',
  LiveChat: 'SupportLiveChat',
  SendEmail: 'SupportSendEmail',
  SupportFAQCategory: 'SupportFAQCategory',
  GenericHelp: 'GenericHelp',
  SupportArticle: 'SupportArticle',
} as const;

export default SupportRoutes;
