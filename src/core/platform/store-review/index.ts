import { isAvailableAsync, requestReview } from 'expo-store-review';
import { openStorePage } from '../links';

/**
 * Lets the customer rate the app, in a dialog if the phone has one, or on the store page. Resolves to false if
 * neither opens.
 */
export async function rateApp(): Promise<boolean> {
  try {
    if (await isAvailableAsync()) {
      await requestReview();
      return true;
    }
  } catch {
    // Falls back to the store page.
  }
  return openStorePage().then(
    () => true,
    () => false,
  );
}
