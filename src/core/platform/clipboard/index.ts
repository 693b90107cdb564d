import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { AppState, Platform } from 'react-native';

export const copyText = async (text: string): Promise<void> => void (await setStringAsync(text));

/** Copies a secret, which stays on this phone. iPhones delete it by themselves after its life in milliseconds. */
export async function copySecretText(text: string, life: number): Promise<void> {
  const expiresAt = new Date(Date.now() + life);
  await setStringAsync(text, { android: { isSensitive: true }, ios: { localOnly: true, expiresAt } });
}

/**
 * Empties the clipboard if it still holds a secret. `isExpired` means that the secret's life is over. Resolves once the
 * phone has let the app read the clipboard.
 */
export async function removeSecretText(
  isSecret: (text: string) => boolean,
  isExpired: boolean,
): Promise<void> {
  // The iPhone has deleted it. Before the app could read another app's text, it would ask the customer.
  if (isExpired && Platform.OS === 'ios') return;
  const remove = async () => {
    const held = await getStringAsync();
    if (isSecret(held)) await setStringAsync('');
    return held !== '';
  };
  if ((await remove()) || Platform.OS === 'ios') return;
  // Android gives an empty text to an app that isn't in front.
  await new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('focus', () => {
      subscription.remove();
      resolve();
    });
  });
  await remove();
}
