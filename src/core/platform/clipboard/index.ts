import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { AppState, Platform } from 'react-native';

export const copyText = async (text: string): Promise<void> => void (await setStringAsync(text));

/** Copies a secret, which stays on this phone. iPhones delete it by themselves after its life in milliseconds. */
export async function copySecretText(text: string, life: number): Promise<void> {
  const expiresAt = new Date(Date.now() + life);
  await setStringAsync(text, { android: { isSensitive: true }, ios: { localOnly: true, expiresAt } });
}

/** Empties the clipboard if it still holds this secret. `isExpired` means that the secret's life is over. */
export async function removeSecretText(text: string, isExpired: boolean): Promise<void> {
  // The iPhone has deleted it. Before the app could read another app's text, it would ask the customer.
  if (isExpired && Platform.OS === 'ios') return;
  const remove = async () => {
    const held = await getStringAsync();
    if (held === text) await setStringAsync('');
    return held !== '';
  };
  if ((await remove()) || Platform.OS === 'ios') return;
  // Android gives an empty text to an app that isn't in front.
  const subscription = AppState.addEventListener('focus', () => {
    subscription.remove();
    void remove();
  });
}
