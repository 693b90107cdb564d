import { isAvailableAsync, requestReview } from 'expo-store-review';
import { openStorePage } from '../links';

/** Lets the customer rate the app, in the app where the phone can, else on its store page. Tells whether it could. */
export async function rateApp(): Promise<boolean> {
  try {
    if (await isAvailableAsync()) {
      await requestReview();
      return true;
    }
  } catch {
    // The store page is still there.
  }
  return openStorePage().then(
    () => true,
    () => false,
  );
}
