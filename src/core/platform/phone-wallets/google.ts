/*
 * Reaches Google Wallet on real phones as far as the app's own native module allows: whether it is
 * installed, and the activation that it asked the app for. The calls that need more go to `noKit`.
 */
import { requireOptionalNativeModule } from 'expo';
import { noKit } from './noKit';
import type { GoogleWallet, GoogleWalletLaunch } from './types';

type ActivityModule = {
  isGoogleWalletInstalled(): boolean;
  getLaunch(): Promise<GoogleWalletLaunch>;
  setActivationCode(code: string): Promise<void>;
  finish(): Promise<void>;
};

/** The app's own native module, in `modules/google-wallet-activity`. iPhones don't have it. */
const activity = requireOptionalNativeModule<ActivityModule>('GoogleWalletActivityModule');

export const googleWallet: GoogleWallet = {
  // Without the module this gives false, the launch below is an empty object, and the last two
  // calls do nothing.
  isGoogleWalletInstalled: async () => activity?.isGoogleWalletInstalled() ?? false,
  initializeProvisioning: noKit,
  checkGoogleWalletForCardToken: noKit,
  tokenizeCardForGoogleWallet: noKit,
  pushCardToGoogleWallet: noKit,
  getGoogleWalletActivationCode: noKit,
  getGoogleWalletLaunch: async () => (await activity?.getLaunch()) ?? {},
  activateGoogleWalletCard: async (code) => activity?.setActivationCode(code),
  sendUserToGoogleWallet: async () => activity?.finish(),
};
