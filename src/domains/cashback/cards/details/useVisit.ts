import { useCallback, useEffect, useRef, useState } from 'react';
import { RootNavigation, useNavigation } from '@/core/navigation';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { addRefusedQuery } from '@/components/response-handler/refusedQueries';
import type { Kind } from './useDecryptValue';

/**
 * The visit to a screen with secrets. A new one begins, without any secret, when the customer leaves the screen. If
 * they leave it only to enter the one-time code for a secret, that secret is shown when they return with the code.
 */
export function useVisit(first?: Kind) {
  const { addListener } = useNavigation();
  const [visit, setVisit] = useState({ count: 1, first });
  /** The secret that the customer has asked for and not seen yet. */
  const asked = useRef(first);
  const startAnew = useCallback((kind?: Kind) => {
    asked.current = kind;
    setVisit(({ count }) => ({ count: count + 1, first: kind }));
  }, []);

  useEffect(() => {
    let accepted: Kind | undefined;
    let stopWaiting = () => {};
    const ends = [
      addListener('blur', () => {
        const kind = asked.current;
        startAnew();
        if (RootNavigation.getCurrentRoute()?.name !== SecureAccessRoutes.OTPRequest) return;
        stopWaiting = addRefusedQuery(() => {
          accepted = kind;
        });
      }),
      addListener('focus', () => {
        stopWaiting();
        if (accepted) startAnew(accepted);
        accepted = undefined;
      }),
    ];
    return () => {
      stopWaiting();
      for (const end of ends) end();
    };
  }, [addListener, startAnew]);

  return {
    visit,
    startAnew,
    /** Requests the secret again, with a new session key, unless another visit has begun meanwhile. */
    repeat: (kind?: Kind) =>
      setVisit((now) => (now.count === visit.count ? { count: now.count + 1, first: kind } : now)),
    noteAsked(kind?: Kind) {
      asked.current = kind;
    },
  };
}
