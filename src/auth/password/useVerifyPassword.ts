import { store } from '@/app/state/store';
import { accessTokenAtom } from '@/auth/session/state/auth';
import { fetcher } from '@/auth/session/tokens/fetcher';
import { VALIDATE_CREDENTIALS_URL } from '@/auth/session/tokens/identity';

/** Fails unless the identity service knows this as the customer's password. */
async function verifyPassword(password: string) {
  const authorization = `Bearer ${store.get(accessTokenAtom)}`;
  await fetcher(VALIDATE_CREDENTIALS_URL, {
    headers: { authorization, 'content-type': 'application/json' },
    body: JSON.stringify({ password }),
  });
}

export const useVerifyPassword = () => verifyPassword;
