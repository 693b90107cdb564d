import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the component's screen is in front. Sheets close when a link or a notification opens another one. */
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
