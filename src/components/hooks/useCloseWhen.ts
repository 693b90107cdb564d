import { useEffect, useEffectEvent } from 'react';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { useGoBack } from './useGoBack';

/** Closes the screen once it has no more to say. While another one lies on top, the way back would close that one. */
export function useCloseWhen(isOver: boolean) {
  const { handleGoBack } = useGoBack();
  const close = useEffectEvent(handleGoBack);
  const isDue = useIsScreenInFront() && isOver;
  useEffect(() => {
    if (isDue) close();
  }, [isDue]);
}
