import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/app/crash';
import { newSession, type Session } from './encryption';
import { useGetCbcSecureCardDataPublicKeyQuery } from './secrets.generated';

/**
 * The key of one visit to a card's secrets. `renew` throws it away for another one, which makes all that was sent under
 * it unreadable.
 */
export function useSession(cardId: string) {
  const response = useGetCbcSecureCardDataPublicKeyQuery({ context: { withCastleToken: true } });
  const publicKey = response.data?.publicKey;
  const [held, setHeld] = useState<Session>();
  const [hasFailed, setFailed] = useState(false);

  const renew = (key = publicKey) => {
    try {
      if (!key) throw new Error('The card service has no public key');
      setHeld(newSession(key));
      setFailed(false);
    } catch (error) {
      captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { cardId } } });
      setHeld(undefined);
      setFailed(true);
    }
  };
  const start = useEffectEvent(renew);
  useEffect(() => {
    if (publicKey !== undefined) start(publicKey);
  }, [publicKey]);

  return {
    response,
    ...held,
    hasFailed,
    renew() {
      if (held) renew();
    },
    /** The service may have another public key by now. */
    async tryAgain() {
      const { data } = await response.refetch().catch(() => ({ data: undefined }));
      renew(data?.publicKey);
    },
  };
}
