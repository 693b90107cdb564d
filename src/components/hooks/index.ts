export { useAndroidBackButton } from '@/core/platform/back-button';
export { useAskScreen } from './useAskScreen';
export { useAutoRefetchWhenErrorOnFocus } from './useAutoRefetchWhenErrorOnFocus';
export { useCloseWhen } from './useCloseWhen';
export { useConnectionResponse } from './useConnectionResponse';
export { useDebounce } from './useDebounce';
export { useErrorResponse } from './useErrorResponse';
export { useGoBack } from './useGoBack';
export { useIsOpen } from './useIsOpen';
export { useIsSeen } from './useIsSeen';
export { useLoadingResponse } from './useLoadingResponse';
export { useNavigate, useNavigateOnPress } from './useNavigate';
export {
  isFirstLoad,
  needing,
  NETWORK_STATE,
  NETWORK_STATUS,
  useNetworkState,
  type QueryState,
} from './useNetworkState';
export { useNoInternetConnectionHandler } from './useNoInternetConnectionHandler';
export { usePromiseState } from './usePromiseState';
export { useIsUpToDate, useRefreshOnFocus } from './useRefreshOnFocus';
