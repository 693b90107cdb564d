export { SupportArticleScreen } from './article/SupportArticleScreen';
export { sendFeedback } from './article/customerFeedback';
export { useCustomerFeedback } from './article/useCustomerFeedback';
export { ContactUs } from './contact/ContactUs';
export { useContactScreens } from './contact/useContactScreens';
export { SupportRoutes } from './routeNames';
export { SupportNavigation } from './routes';
