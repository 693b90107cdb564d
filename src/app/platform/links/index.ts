import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const getInitialUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Hears of links that reach the running app. Returns the way out. */
export function subscribeToUrls(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands an address to the phone: a browser, the dialler, another app. Fails when none takes it. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url));

export const openAppSettings = (): Promise<void> => Linking.openSettings();
