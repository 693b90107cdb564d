/*
 * Requests the account and opens the message about its setup if the error says so. It draws
 * nothing.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { navigationRef, RootNavigation } from '@/core/navigation';
import { useGetAccountDetailsQuery } from './getAccountDetails.generated';
import { hasAccountProcessing } from './hasAccountProcessing';
import { AccountRoutes } from './routeNames';

/**
 * Kept outside the component, because useSyncExternalStore subscribes again whenever it gets a new
 * function.
 */
const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);

/** Whether the route exists yet. The response usually comes before the screens have loaded. */
const canShow = () => RootNavigation.getRootState()?.routeNames.includes(AccountRoutes.Processing) ?? false;

export default function AccountWatch() {
  const { error } = useGetAccountDetailsQuery({ fetchPolicy: 'cache-and-network', errorPolicy: 'none' });
  const isProcessing = hasAccountProcessing(error);
  const isNavigationReady = useSyncExternalStore(subscribe, canShow);
  // The response and the routes may come in either order, and the later one triggers the push.
  // Closing the message changes neither value, so it stays closed.
  useEffect(() => {
    if (isNavigationReady && isProcessing) RootNavigation.push(AccountRoutes.Processing, { isProcessing });
  }, [isNavigationReady, isProcessing]);
  return null;
}
