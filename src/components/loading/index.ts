export { LoadingAnimation } from './LoadingAnimation';
export { LoadingOverlayBranded } from './LoadingOverlayBranded';
export { LoadingOverlaySpinner } from './LoadingOverlaySpinner';
export { PageLoader } from './PageLoader';
export { ScreenOverlay } from './ScreenOverlay';
export { Shimmer } from './Shimmer';
