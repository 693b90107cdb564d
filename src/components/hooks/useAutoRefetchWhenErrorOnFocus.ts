import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { NETWORK_STATE } from './useNetworkState';

type Options = { active: boolean; state: NETWORK_STATE; timeout?: number; refetch: () => void };

/** Asks again for what has failed when the customer returns to the screen, and not more often than each `timeout`. */
export function useAutoRefetchWhenErrorOnFocus({ active, state, timeout = 3000, refetch }: Options) {
  const lastTry = useRef(0);
  const isOurTry = useRef(false);

  useEffect(() => {
    lastTry.current = Date.now();
  }, []);

  useEffect(() => {
    // The pause starts when a try of ours has failed. Otherwise a server that fails slowly is asked without end.
    if (state === 'ERROR' && isOurTry.current) lastTry.current = Date.now();
    if (state === 'ERROR' || state === 'LOADED') isOurTry.current = false;
  }, [state]);

  useFocusEffect(
    useCallback(() => {
      if (!active || state !== 'ERROR' || Date.now() - lastTry.current < timeout) return;
      lastTry.current = Date.now();
      isOurTry.current = true;
      refetch();
    }, [active, state, timeout, refetch]),
  );
}
