export { ErrorDisplay } from '@/auth/components/ErrorDisplay';
export { WebView } from '@/auth/webview';
export { LoadingAnimation } from './loading/LoadingAnimation';
export { PageLoader } from './loading/PageLoader';
export { NavigationContainer } from './navigation-container/NavigationContainer';
export { withNavigationContainer } from './navigation-container/withNavigationContainer';
