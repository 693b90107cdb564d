export { useAndroidBackButton } from '@/app/platform/back-button';
export { useAutoRefetchWhenErrorOnFocus } from './useAutoRefetchWhenErrorOnFocus';
export { useConnectionResponse } from './useConnectionResponse';
export { useErrorResponse } from './useErrorResponse';
export { useGoBack } from './useGoBack';
export { useLoadingResponse } from './useLoadingResponse';
export { useNavigate, useNavigateOnPress } from './useNavigate';
export { NETWORK_STATE, NETWORK_STATUS, useNetworkState, type QueryState } from './useNetworkState';
export { useNoInternetConnectionHandler } from './useNoInternetConnectionHandler';
