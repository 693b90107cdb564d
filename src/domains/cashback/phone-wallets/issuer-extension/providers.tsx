import { OpenFeature } from '@openfeature/web-sdk';
import { useEffect, useState, type ReactNode } from 'react';
import { setDeviceInfo, setNetworkInfo } from '@/core/crash/phoneInfo';
import { createFlagProvider } from '@/core/flags/domains';
import { FlagDomainContext } from '@/core/flags/FlagDomain';
import { setReportUser, type CrashEvent } from '@/core/platform/crash-reporter';
import { deviceInfo } from '@/core/platform/device';
import { getGroupAccount } from '@/core/session/account/group';
import { getGroupTokens } from '@/core/session/tokens/identity';
import { reportWalletFailure } from '../cardData';

const DOMAIN = 'issuer-extension';

async function loadFlags() {
  const { accountId, accountNumber } = (await getGroupAccount()) ?? {};
  const context = accountId &&
    accountNumber && {
      'customer.id': accountId,
      'customer.account.number': accountNumber,
      lastDigitOfAccount: accountNumber.slice(-1),
      appVersion: deviceInfo.version,
      mobileOS: 'ios',
      targetingKey: accountNumber,
    };
  await OpenFeature.setProviderAndWait(DOMAIN, createFlagProvider(DOMAIN), context || {});
}

/** Provides the flags of the customer who is logged in to the app. Renders nothing until they are loaded. */
export function FeatureFlagsProvider({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    loadFlags().then(() => setReady(true), reportWalletFailure);
  }, []);
  return <FlagDomainContext value={DOMAIN}>{isReady && children}</FlagDomainContext>;
}

/** Adds the customer to the extension's crash reports. */
export function SentryProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    getGroupAccount().then((account) => {
      if (account) setReportUser({ id: account.accountId, username: account.accountNumber });
    }, reportWalletFailure);
  }, []);
  return children;
}

/** Adds to a crash report the namespace, the device, the network and whether there was an access token. */
export async function beforeSend(event: CrashEvent): Promise<CrashEvent> {
  const hasAccessToken = Boolean((await getGroupTokens())?.accessToken);
  event.extra = { ...event.extra, hasAccessToken };
  event.tags = { ...event.tags, namespace: 'cashback' };
  await setDeviceInfo(event);
  await setNetworkInfo(event);
  return event;
}
