import { Callbacks, useNavigation } from '@/core/navigation';

/**
 * Asks the customer something on another screen. `open` gets the id of a callback, which the other screen calls once
 * the customer has answered. Resolves to false if they come back without an answer.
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
