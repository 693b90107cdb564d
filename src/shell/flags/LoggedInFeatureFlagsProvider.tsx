import { NOOP_PROVIDER, OpenFeature } from '@openfeature/web-sdk';
import { useAtom, type PrimitiveAtom } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { isFeatureFlagsReadyAtom } from '@/core/navigation';
import { deviceInfo, useClientVersion } from '@/core/platform/device';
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
export function LoggedInFeatureFlagsProvider({
  domain = 'logged-in',
  readyAtom = isFeatureFlagsReadyAtom,
  children,
}: Props) {
  const { accountId, accountNumber } = useAccount();
  const appVersion = useClientVersion();
  const [isReady, setReady] = useAtom(readyAtom);
  const isKnown = accountId !== '' && accountNumber !== '';

  useEffect(() => {
    if (!isKnown) return;
    let stopReporting = () => {};
    let isOver = false;
    const context = {
      'customer.id': accountId,
      'customer.account.number': accountNumber,
      lastDigitOfAccount: accountNumber.slice(-1),
      appVersion,
      mobileOS: deviceInfo.os,
      targetingKey: accountNumber,
    };
    const setUp = async () => {
      try {
        await OpenFeature.setProviderAndWait(domain, createFlagProvider(domain), context);
        if (!isOver) stopReporting = reportFlagErrors(domain, NAME);
      } catch (error) {
        if (!isOver) reportFlagFailure(NAME, String(error), 'setProviderAndWait');
      }
      if (!isOver) setReady(true);
    };
    void setUp();
    return () => {
      isOver = true;
      stopReporting();
      setReady(false);
      OpenFeature.setProvider(domain, NOOP_PROVIDER, {});
    };
  }, [isKnown, accountId, accountNumber, appVersion, domain, setReady]);

  if (!isKnown) return <UnknownAccount />;
  return <FlagDomainContext value={domain}>{isReady ? children : <FeaturesLoader />}</FlagDomainContext>;
}
