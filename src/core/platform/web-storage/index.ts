import { requireOptionalNativeModule } from 'expo';

type Native = { clearWebStorage: () => Promise<void> };
const android = requireOptionalNativeModule<Native>('GoogleWalletActivityModule');

/** Forgets what web pages in the app have stored, tokens among it. On an iPhone that ends with each page. */
export const clearWebStorage = async (): Promise<void> => android?.clearWebStorage();
