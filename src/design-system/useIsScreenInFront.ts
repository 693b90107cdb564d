import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** For what lies over everything, and has to go when a link or a message leads to another screen. */
export function useIsScreenInFront() {
  const screen = useContext(NavigationContext);
  const watch = useCallback(
    (onChange: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) => screen?.addListener(event, onChange));
      return () => ends.forEach((end) => end?.());
    },
    [screen],
  );
  return useSyncExternalStore(watch, () => screen?.isFocused() ?? true);
}
