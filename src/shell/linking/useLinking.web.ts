import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { navigationRef } from '@/core/navigation';
import { linkingAtom } from './linkingAtom';

/**
 * Shows the address of each screen of the app's main root. The container gets this configuration only once it is ready.
 * Otherwise it would open the address itself as the first screen.
 */
export function useLinking(handle: typeof navigationRef) {
  const linking = useAtomValue(linkingAtom);
  const [isReady, setReady] = useState(false);
  return { linking: isReady && handle === navigationRef ? linking : undefined, start: () => setReady(true) };
}
