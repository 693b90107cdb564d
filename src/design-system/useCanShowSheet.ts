import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useIsScreenInFront } from './useIsScreenInFront';

/** An iPhone refuses a sheet while another one or a screen is still leaving, and isn't asked again. */
export const LEAVING = 600;

/** Whether a sheet may stand over its screen: in front of another screen it has no place. */
export function useCanShowSheet() {
  const isInFront = useIsScreenInFront();
  const [hasSettled, setSettled] = useState(isInFront);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(isInFront), isInFront ? LEAVING : 0);
    return () => clearTimeout(timer);
  }, [isInFront]);
  return isInFront && (hasSettled || Platform.OS !== 'ios');
}
