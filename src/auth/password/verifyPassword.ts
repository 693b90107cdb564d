import { fetchInSession } from '@/core/session/tokens/fetchInSession';
import { VALIDATE_CREDENTIALS_URL } from '@/core/session/tokens/identity';

/** Rejects unless the identity service accepts the password. */
export async function verifyPassword(password: string) {
  await fetchInSession(VALIDATE_CREDENTIALS_URL, () => ({ password }));
}
