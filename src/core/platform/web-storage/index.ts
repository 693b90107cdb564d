import { requireOptionalNativeModule } from 'expo';
import { Networking } from 'react-native';

type Native = { clearWebStorage: () => Promise<void> };
const android = requireOptionalNativeModule<Native>('GoogleWalletActivityModule');

/**
 * Deletes what web pages in the app have stored, such as tokens. On iPhones each page's storage is deleted when it
 * closes.
 */
export const clearWebStorage = async (): Promise<void> => android?.clearWebStorage();

/** Deletes the cookies of requests and web pages too, and what web pages have stored. */
export async function clearWebSession(): Promise<void> {
  await new Promise((resolve) => Networking.clearCookies(resolve));
  // On Android this also deletes the cookies from the disk.
  await clearWebStorage();
}
