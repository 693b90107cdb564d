import { requireOptionalNativeModule } from 'expo';

type Native = { clearWebStorage: () => Promise<void> };
const android = requireOptionalNativeModule<Native>('GoogleWalletActivityModule');

/**
 * Deletes what web pages in the app have stored, such as tokens. On iPhones each page's storage is deleted when it
 * closes.
 */
export const clearWebStorage = async (): Promise<void> => android?.clearWebStorage();
