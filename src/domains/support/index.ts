export { SupportArticleScreen } from './article/SupportArticleScreen';
export { customerFeedback, sendFeedback } from './article/customerFeedback';
export { ContactUs } from './contact/ContactUs';
export { useContactScreens } from './contact/useContactScreens';
export { SupportRoutes } from './routeNames';
export { SupportNavigation } from './routes';
