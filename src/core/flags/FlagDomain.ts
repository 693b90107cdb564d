import { createContext } from 'react';

/** Which flags a screen reads: those of the provider above it. */
export type FlagDomain =
  | 'logged-in'
  | 'google-wallet'
  | 'issuer-extension'
  | 'logged-out'
  | 'minAppVersion'
  | 'alertBanner';

export const FlagDomainContext = createContext<FlagDomain>('logged-out');
