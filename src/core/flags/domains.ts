import { OpenFeature, ProviderEvents, type Client, type EvaluationContext } from '@openfeature/web-sdk';
import { captureMessage } from '@/core/crash';
import { refreshNetworkState } from '@/core/platform/network';
import { buildSettings } from '@/core/buildSettings';
import type { FlagDomain } from './FlagDomain';
import { QVFeatureFlagsApiClient } from './QVFeatureFlagsApiClient';
import { QVOpenFeatureProvider } from './QVOpenFeatureProvider';

/** The application's name at the flag service, and whether screens wait for its flags. */
const DOMAINS: Record<FlagDomain, [application: string, isAwaited: boolean]> = {
  'logged-in': ['native', true],
  'google-wallet': ['native', true],
  'issuer-extension': ['native', false],
  'logged-out': ['native', true],
  minAppVersion: ['tb-native', false],
  alertBanner: ['alert-banner-app', true],
};

export function createFlagProvider(domain: FlagDomain, context: EvaluationContext = {}) {
  const [application, isAwaited] = DOMAINS[domain];
  const api = new QVFeatureFlagsApiClient(buildSettings.flagsUrl, application);
  return new QVOpenFeatureProvider(api, isAwaited, context);
}

export const reportFlagFailure = (reporter: string, text: string, stage: string) =>
  captureMessage(`${reporter}: ${text}`, { contexts: { extra: { stage: `${reporter} -> ${stage}` } } });

/**
 * Reports the errors of a client or provider, unless the phone is offline. Call it before the first request, since a
 * later handler isn't told the cause.
 */
export function reportFlagErrors(source: Pick<Client, 'addHandler'>, reporter: string) {
  source.addHandler(ProviderEvents.Error, async (event) => {
    const { isConnected, isReachable } = await refreshNetworkState();
    if (isConnected && isReachable) reportFlagFailure(reporter, event?.message ?? 'Unknown error', 'onError');
  });
}

const started = new Set<FlagDomain>();

/** Fetches, once, the flags of a domain that are the same for all customers. */
export function startFlags(domain: FlagDomain) {
  if (started.has(domain)) return;
  started.add(domain);
  // Listeners get the failure as an event. The next component that needs the flags fetches them again.
  OpenFeature.setProviderAndWait(domain, createFlagProvider(domain)).catch(() => started.delete(domain));
}
