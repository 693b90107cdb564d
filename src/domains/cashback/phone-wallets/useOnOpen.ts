import { useEffect, useEffectEvent } from 'react';

/** Calls once, when the calling view is first shown. */
export function useOnOpen(onOpen?: () => void) {
  const open = useEffectEvent(() => onOpen?.());
  useEffect(() => open(), []);
}
