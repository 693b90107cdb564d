import { captureException } from '@/core/platform/crash-reporter';
import { buildSettings } from '@/core/buildSettings';

const FAILURE = 'Unable to create Castle request token';

let publishableKey = '';

/** Sets the app's key for the fraud-prevention service. Call it once, before the first operation. */
export function initCastleInstance(key: string) {
  publishableKey = key;
}

/** Fetches a token for one request. It proves that the request comes from a customer's phone. */
export async function createCastleRequestToken(): Promise<string> {
  try {
    const response = await fetch(`${buildSettings.fraudUrl}/fraud/tokens`, {
      method: 'POST',
      headers: { 'publishable-key': publishableKey },
      signal: AbortSignal.timeout(buildSettings.requestLimit),
    });
    if (!response.ok) throw new Error(`The fraud service answered ${response.status}`);
    return (await response.json()).token;
  } catch (error) {
    captureException(error, { extra: { errorMessage: FAILURE } });
    throw new Error(FAILURE, { cause: error });
  }
}
