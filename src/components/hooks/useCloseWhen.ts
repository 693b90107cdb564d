import { useEffect, useEffectEvent } from 'react';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { useGoBack } from './useGoBack';

/** Closes the screen once `isOver` is true. While another screen lies on top, going back would close that one. */
export function useCloseWhen(isOver: boolean) {
  const { handleGoBack } = useGoBack();
  const close = useEffectEvent(handleGoBack);
  const isDue = useIsScreenInFront() && isOver;
  useEffect(() => {
    if (isDue) close();
  }, [isDue]);
}
