import { NOOP_PROVIDER, OpenFeature } from '@openfeature/web-sdk';
import { useSetAtom, type PrimitiveAtom } from 'jotai';
import { useEffect, useState, type ReactNode } from 'react';
import { isFeatureFlagsReadyAtom } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { useAccount } from '@/core/session/state/account';
import { createFlagProvider, reportFlagErrors, reportFlagFailure } from '@/core/flags/domains';
import { FeaturesLoader } from './FeaturesLoader';
import { FlagDomainContext } from '@/core/flags/FlagDomain';
import { UnknownAccount } from './UnknownAccount';

const NAME = 'LoggedInFeatureFlagsProvider';

type Props = {
  /**
   * Both roots may be open at once. Each has a flag domain of its own, so that one can close without the other's
   * flags.
   */
  domain?: 'logged-in' | 'google-wallet';
  /** True once the flags have loaded, or failed to. */
  readyAtom?: PrimitiveAtom<boolean>;
  children: ReactNode;
};

/** Shows its children once the customer's flags have loaded, or failed to. */
export function LoggedInFeatureFlagsProvider(props: Props) {
  const { accountId, accountNumber } = useAccount();
  if (accountId === '' || accountNumber === '') return <UnknownAccount />;
  return <CustomerFlags key={accountId} {...props} />;
}

function CustomerFlags({ domain = 'logged-in', readyAtom = isFeatureFlagsReadyAtom, children }: Props) {
  const { accountId, accountNumber } = useAccount();
  // Set up while rendering, so that with stored flags the first drawing already shows the children.
  const [{ provider, outcome }] = useState(() => {
    const context = {
      'customer.id': accountId,
      'customer.account.number': accountNumber,
      lastDigitOfAccount: accountNumber.slice(-1),
      appVersion: deviceInfo.version,
      mobileOS: deviceInfo.os,
      targetingKey: accountNumber,
    };
    const provider = createFlagProvider(domain, context);
    reportFlagErrors(provider.events, NAME);
    const isSet = OpenFeature.setProviderAndWait(domain, provider, context);
    return { provider, outcome: isSet.then(() => undefined, String) };
  });
  const [isReady, setReady] = useState(!provider.initialize);
  const publishReady = useSetAtom(readyAtom);

  useEffect(() => {
    let isOver = false;
    void outcome.then((failure) => {
      if (isOver) return;
      if (failure !== undefined) reportFlagFailure(NAME, failure, 'setProviderAndWait');
      setReady(true);
    });
    return () => {
      isOver = true;
      // The next customer's provider may already be there.
      if (OpenFeature.getProvider(domain) === provider) OpenFeature.setProvider(domain, NOOP_PROVIDER, {});
    };
  }, [domain, provider, outcome]);
  useEffect(() => {
    publishReady(isReady);
    return () => publishReady(false);
  }, [isReady, publishReady]);

  return <FlagDomainContext value={domain}>{isReady ? children : <FeaturesLoader />}</FlagDomainContext>;
}
