import { OpenFeature, ProviderEvents } from '@openfeature/web-sdk';
import { deviceInfo } from '@/core/platform/device';
import { createFlagProvider } from '@/core/flags/domains';
import { isNewer, parseVersion } from './versions';

const DOMAIN = 'minAppVersion';

/** Checks the app's version against the minimum in the flags. An invalid minimum is ignored. */
export async function askForMinimum(version: string, onAnswer: (isOutdated: boolean) => void) {
  const own = parseVersion(version);
  if (!own) throw new Error(`"${version}" is no version`);
  const answer = () => {
    const key = deviceInfo.os === 'android' ? 'min_android_app_version' : 'min_ios_app_version';
    const { value, errorMessage } = OpenFeature.getClient(DOMAIN).getStringDetails(key, '0.0.0');
    if (errorMessage) throw new Error(errorMessage);
    const minimum = parseVersion(value);
    if (minimum) onAnswer(isNewer(minimum, own));
  };
  const provider = createFlagProvider(DOMAIN);
  // After an outage the provider fetches the flags again, and the client has them a moment after this event. Errors
  // are ignored here, since the next check reports them.
  provider.events.addHandler(
    ProviderEvents.Ready,
    () =>
      void Promise.resolve()
        .then(answer)
        .catch(() => {}),
  );
  await OpenFeature.setProviderAndWait(DOMAIN, provider);
  answer();
}
