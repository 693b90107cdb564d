import { requireOptionalNativeModule } from 'expo';

type Native = { forbidCapture: (isForbidden: boolean) => Promise<void> };
const android = requireOptionalNativeModule<Native>('GoogleWalletActivityModule');

/** Keeps the display out of screenshots, screen recordings and the app switcher. */
export async function forbidCapture(isForbidden: boolean): Promise<void> {
  if (android) return android.forbidCapture(isForbidden);
  // This package isn't in the Android app: there it would make the phone announce each screenshot of any screen.
  const { allowScreenCaptureAsync, preventScreenCaptureAsync } = await import('expo-screen-capture');
  return isForbidden ? preventScreenCaptureAsync() : allowScreenCaptureAsync();
}
