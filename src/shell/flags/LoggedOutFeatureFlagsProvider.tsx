import { useEffect, type ReactNode } from 'react';
import { FlagDomainContext } from '@/core/flags/FlagDomain';

/** The screens show at once, with the defaults until the flags are there. What asks for them loads behind. */
export function LoggedOutFeatureFlagsProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    void import('./loggedOutFlags').then(({ startLoggedOutFlags }) => startLoggedOutFlags());
  }, []);
  return <FlagDomainContext value="logged-out">{children}</FlagDomainContext>;
}
