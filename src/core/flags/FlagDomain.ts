import { createContext } from 'react';

/** A set of flags of its own. A screen reads the domain of the provider above it. */
export type FlagDomain =
  | 'logged-in'
  | 'google-wallet'
  | 'issuer-extension'
  | 'logged-out'
  | 'minAppVersion'
  | 'alertBanner';

export const FlagDomainContext = createContext<FlagDomain>('logged-out');
