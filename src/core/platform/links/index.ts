import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { deviceInfo } from '../device';

/** The link that started the app, if one did. */
export const getInitialUrl = async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null;

/** Listens for links that open the running app. Returns the unsubscribe function. */
export function subscribeToUrls(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Opens an address in the browser, the dialler or another app. Rejects if no app opens it. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url));

export const openAppSettings = (): Promise<void> => Linking.openSettings();

const storePages = (androidApp: string) =>
  Platform.OS === 'ios'
    ? [`itms-apps://apps.apple.com/app/id${buildSettings.appStoreId}`]
    : [`market://details?id=${androidApp}`, `https://play.google.com/store/apps/details?id=${androidApp}`];

/** Opens the store page of this app, or of another Android app. Rejects if neither the store nor a browser opens it. */
export async function openStorePage(androidApp = deviceInfo.bundleId): Promise<void> {
  const [first, second = first] = storePages(androidApp);
  await openUrl(first!).catch(() => openUrl(second!));
}

/** Without this flag the e-mail app opens inside this app, and covers it when the customer returns. */
const NEW_TASK = 0x10000000;

/** Opens the inbox of the phone's e-mail app. Rejects if there is none. */
export async function openInbox(): Promise<void> {
  if (Platform.OS === 'ios') await openUrl('message://');
  else
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: NEW_TASK,
    });
}
