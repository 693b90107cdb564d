import { useEffect, useRef } from 'react';

/**
 * The handler of the last drawing. The key asks whoever came last first, so that a screen which subscribed anew at each
 * drawing would get in front of the dialogs that lie on it.
 */
export function useNewest(handler: () => boolean) {
  const newest = useRef(handler);
  useEffect(() => {
    newest.current = handler;
  });
  return newest;
}
