import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { uptime } from '@/core/platform/clock';
import type { NETWORK_STATE } from './useNetworkState';

type Options = { active: boolean; state: NETWORK_STATE; timeout?: number; refetch: () => void };

/** Refetches a failed query when the customer returns to the screen, at most once per `timeout`. */
export function useAutoRefetchWhenErrorOnFocus({ active, state, timeout = 3000, refetch }: Options) {
  const lastTry = useRef(0);
  const isOurTry = useRef(false);

  useEffect(() => {
    lastTry.current = uptime();
  }, []);

  useEffect(() => {
    // The pause starts when an automatic refetch has failed, not when it was sent. Otherwise a server that fails
    // slowly would be asked without end.
    if (state === 'ERROR' && isOurTry.current) lastTry.current = uptime();
    if (state === 'ERROR' || state === 'LOADED') isOurTry.current = false;
  }, [state]);

  useFocusEffect(
    useCallback(() => {
      if (!active || state !== 'ERROR' || uptime() - lastTry.current < timeout) return;
      lastTry.current = uptime();
      isOurTry.current = true;
      refetch();
    }, [active, state, timeout, refetch]),
  );
}
