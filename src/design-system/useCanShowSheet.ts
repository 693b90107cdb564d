import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useIsScreenInFront } from './useIsScreenInFront';

/** Milliseconds until a closing sheet or screen has left. Before that, an iPhone ignores a new sheet for good. */
export const LEAVING = 600;

/** Whether a sheet may be open. It may not while another screen is in front of its own. */
export function useCanShowSheet() {
  const isInFront = useIsScreenInFront();
  const [hasSettled, setSettled] = useState(isInFront);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(isInFront), isInFront ? LEAVING : 0);
    return () => clearTimeout(timer);
  }, [isInFront]);
  return isInFront && (hasSettled || Platform.OS !== 'ios');
}
