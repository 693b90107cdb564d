import { useEffect, useRef } from 'react';

/**
 * A ref to the latest handler. The newest subscriber gets the back key first, so a screen that subscribed again at
 * each render would get it before the dialogs in front of it.
 */
export function useNewest(handler: () => boolean) {
  const newest = useRef(handler);
  useEffect(() => {
    newest.current = handler;
  });
  return newest;
}
