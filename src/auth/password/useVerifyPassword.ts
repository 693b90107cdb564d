import { fetchInSession } from '@/core/session/tokens/fetchInSession';
import { VALIDATE_CREDENTIALS_URL } from '@/core/session/tokens/identity';

/** Fails unless the identity service knows this as the customer's password. */
async function verifyPassword(password: string) {
  await fetchInSession(VALIDATE_CREDENTIALS_URL, () => ({ password }));
}

export const useVerifyPassword = () => verifyPassword;
