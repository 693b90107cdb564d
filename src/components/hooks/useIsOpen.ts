import { useEffect, useRef } from 'react';

/** A ref that is true while the calling screen exists, to ignore answers that come after the customer has left. */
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
