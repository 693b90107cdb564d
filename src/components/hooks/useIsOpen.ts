import { useEffect, useRef } from 'react';

/** Whether the calling screen is still there when an answer comes. Whoever has left it isn't bothered by one. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
