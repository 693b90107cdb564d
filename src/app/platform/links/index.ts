import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { settings } from '@/app/settings';
import { deviceInfo } from '../device';

/** The link that started the app, if one did. */
export const getInitialUrl = async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null;

/** Hears of links that reach the running app. Returns the way out. */
export function subscribeToUrls(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands an address to the phone: a browser, the dialler, another app. Fails when none takes it. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url));

export const openAppSettings = (): Promise<void> => Linking.openSettings();

const storePages = (androidApp: string) =>
  Platform.OS === 'ios'
    ? [`itms-apps://apps.apple.com/app/id${settings.appStoreId}`]
    : [`market://details?id=${androidApp}`, `https://play.google.com/store/apps/details?id=${androidApp}`];

/** The app's own page in the phone's store, or that of another Android app. Fails when neither store nor browser opens. */
export async function openStorePage(androidApp = deviceInfo.bundleId): Promise<void> {
  const [first, second = first] = storePages(androidApp);
  await openUrl(first!).catch(() => openUrl(second!));
}

/** Otherwise the e-mails would open inside this app, and lie in front of it whenever somebody returns. */
const NEW_TASK = 0x10000000;

/** The phone's e-mail app, where the customer reads. Fails when there is none. */
export async function openInbox(): Promise<void> {
  if (Platform.OS === 'ios') await openUrl('message://');
  else
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: NEW_TASK,
    });
}
