export { SupportArticleScreen } from './article/SupportArticleScreen';
export { useCustomerFeedback } from './article/useCustomerFeedback';
export { useGetAvailableChannelsQuery } from './contact/contact.generated';
export { ContactOptions } from './contact/ContactOptions';
export { ContactUs } from './contact/ContactUs';
export { useContactScreens } from './contact/useContactScreens';
export { SupportRoutes } from './routeNames';
export { SupportNavigation } from './routes';
