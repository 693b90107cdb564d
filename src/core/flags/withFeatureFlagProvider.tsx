import { useEffect, type ComponentType } from 'react';
import { startFlags } from './domains';
import { FlagDomainContext, type FlagDomain } from './FlagDomain';

/** Gives a component the flags of a domain of its own. */
export const withFeatureFlagProvider = (Component: ComponentType, domain: FlagDomain) =>
  function WithFeatureFlags() {
    useEffect(() => startFlags(domain), []);
    return (
      <FlagDomainContext value={domain}>
        <Component />
      </FlagDomainContext>
    );
  };
