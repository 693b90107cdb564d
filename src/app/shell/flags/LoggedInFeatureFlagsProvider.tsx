import { NOOP_PROVIDER, OpenFeature } from '@openfeature/web-sdk';
import { useAtom } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { isFeatureFlagsReadyAtom } from '@/app/navigation';
import { deviceInfo, useClientVersion } from '@/app/platform/device';
import { useAccount } from '@/auth/session/state/account';
import { createFlagProvider, reportFlagErrors, reportFlagFailure } from '@/app/flags/domains';
import { FeaturesLoader } from './FeaturesLoader';
import { FlagDomainContext } from '@/app/flags/FlagDomain';
import { UnknownAccount } from './UnknownAccount';

const NAME = 'LoggedInFeatureFlagsProvider';

/** Shows the screens once the customer's flags are there, or once it is clear that they don't come. */
export function LoggedInFeatureFlagsProvider({ children }: { children: ReactNode }) {
  const { accountId, accountNumber } = useAccount();
  const appVersion = useClientVersion();
  const [isReady, setReady] = useAtom(isFeatureFlagsReadyAtom);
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
        await OpenFeature.setProviderAndWait('logged-in', createFlagProvider('logged-in'), context);
        if (!isOver) stopReporting = reportFlagErrors('logged-in', NAME);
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
      OpenFeature.setProvider('logged-in', NOOP_PROVIDER, {});
    };
  }, [isKnown, accountId, accountNumber, appVersion, setReady]);

  if (!isKnown) return <UnknownAccount />;
  return <FlagDomainContext value="logged-in">{isReady ? children : <FeaturesLoader />}</FlagDomainContext>;
}
