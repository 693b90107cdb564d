import { OpenFeature } from '@openfeature/web-sdk';
import { deviceInfo } from '@/app/platform/device';
import { createFlagProvider } from '@/app/flags/domains';
import { isNewer, parseVersion } from './versions';

const DOMAIN = 'minAppVersion';

/** Whether the supplier asks for a newer version than this one. Nothing, if the minimum is no version. */
export async function isOutdated(version: string) {
  const own = parseVersion(version);
  if (!own) throw new Error(`"${version}" is no version`);
  await OpenFeature.setProviderAndWait(DOMAIN, createFlagProvider(DOMAIN));
  const key = deviceInfo.os === 'android' ? 'min_android_app_version' : 'min_ios_app_version';
  const { value, errorMessage } = OpenFeature.getClient(DOMAIN).getStringDetails(key, '0.0.0');
  if (errorMessage) throw new Error(errorMessage);
  const minimum = parseVersion(value);
  return minimum && isNewer(minimum, own);
}
