export { LoadingAnimation } from './LoadingAnimation';
export { PageLoader } from './PageLoader';
export { ScreenOverlay } from './ScreenOverlay';
