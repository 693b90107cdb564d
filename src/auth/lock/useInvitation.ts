import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { deepLinkAtom, RootNavigation, TabRoutes } from '@/core/navigation';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { SessionSettingsRoutes } from '@/core/session/routeNames';
import { waitForCondition } from './waitForCondition';

/** Milliseconds to wait for the logged-in screens, whose code a slow phone loads late. */
const PATIENCE = 60_000;
/** Milliseconds in which the customer sees where they are before the invitation opens. */
const PAUSE = 1000;

const areScreensThere = () => RootNavigation.getRootState()?.routeNames[0] === TabRoutes.Root;
const isInvited = () =>
  RootNavigation.getRootState()?.routes.some(({ name }) => name === SessionSettingsRoutes.SecureAccessSetup);

/** Offers the app lock to customers who have never turned it on or off. */
export function useInvitation() {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const { configured, enabled } = useAtomValue(secureAccessAtom);
  const hasPendingLink = useAtomValue(deepLinkAtom) !== '';
  const isDue = isLoggedIn && configured && enabled === null && !hasPendingLink;

  useEffect(() => {
    if (!isDue) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const invite = () => {
      // A return to an invitation that is still open would close the pages in front of it, such as a link's.
      if (isInvited()) return;
      RootNavigation.navigate(SessionSettingsRoutes.SecureAccessSetup);
    };
    void waitForCondition(() => isOver || areScreensThere(), 100, PATIENCE).then((isThere) => {
      if (isThere && !isOver) timer = setTimeout(invite, PAUSE);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isDue]);
}
