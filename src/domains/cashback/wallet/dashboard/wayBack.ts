import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';

let isGoingBack = false;

/** Whether the customer has come to the dashboard by going back from a wallet. */
export const isOnWayBack = () => isGoingBack;

/** For the wallet's screen, which the browser's Back and an iPhone's swipe close. */
export function useNoteWayBack() {
  const { addListener } = useNavigation();
  useEffect(
    () =>
      addListener('beforeRemove', ({ data: { action } }) => {
        isGoingBack = action.type === 'GO_BACK' || action.type === 'POP';
      }),
    [addListener],
  );
}

/** For the dashboard: the way back ends when the customer leaves it. */
export function useEndWayBack(isSeen: boolean) {
  useEffect(() => {
    if (!isSeen) return undefined;
    return () => {
      isGoingBack = false;
    };
  }, [isSeen]);
}
