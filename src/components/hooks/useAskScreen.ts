import { Callbacks, useNavigation } from '@/core/navigation';

/**
 * Asks the customer something on another screen. `open` gets the id of the callback that the other screen calls when
 * it has its answer; whoever comes back without one has given up, which resolves to false.
 */
export function useAskScreen(name: string) {
  const { addListener } = useNavigation();
  return (open: (onAnswered: string) => void) =>
    new Promise<boolean>((resolve) => {
      const end = (isAnswered: boolean) => {
        stopListening();
        resolve(isAnswered);
      };
      const stopListening = addListener('focus', () => end(false));
      open(Callbacks.store(name, () => end(true)));
    });
}
