import { getPushToken } from '@/core/platform/push';
import { getSession } from '@/core/session/onLogout';

/**
 * The phone's push token. It can take many seconds, so this rejects if the session has ended meanwhile: the caller would
 * register the phone, or turn on alerts, for the next customer.
 */
export async function getToken(): Promise<string> {
  const session = getSession();
  const token = await getPushToken();
  if (session !== getSession()) throw new Error('The session ended before the push token came');
  return token;
}
