import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { newSession, type Session } from './encryption';

function start(publicKey: string | null): { held?: Session; error?: unknown } {
  try {
    if (!publicKey) throw new Error('The card service has no public key');
    return { held: newSession(publicKey) };
  } catch (error) {
    return { error };
  }
}

/**
 * The session key for a card's secrets. Each visit creates a new one, so that earlier responses can't be decrypted any
 * more.
 */
export function useSession(publicKey: string | null, cardId: string) {
  const [{ held, error }] = useState(() => start(publicKey));
  useEffect(() => {
    if (!error) return;
    captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { cardId } } });
  }, [error, cardId]);
  return held;
}
