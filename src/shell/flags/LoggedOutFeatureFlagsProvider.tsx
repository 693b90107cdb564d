import { useEffect, type ReactNode } from 'react';
import { FlagDomainContext } from '@/core/flags/FlagDomain';

/**
 * Shows its children at once, with the default flags until the others have loaded. The code that fetches them loads
 * in the background.
 */
export function LoggedOutFeatureFlagsProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    void import('./loggedOutFlags').then(({ startLoggedOutFlags }) => startLoggedOutFlags());
  }, []);
  return <FlagDomainContext value="logged-out">{children}</FlagDomainContext>;
}
