import { noKit } from './noKit';
import type { AppleWallet } from './types';

/** Android has no Apple Wallet, and on iPhones the app needs the provisioning kit to reach it. */
export const appleWallet: AppleWallet = {
  isAppleWalletLibraryAvailable: () => false,
  initializeProvisioning: async () => {},
  getAppleWalletPasses: async () => [],
  getAppleWalletRemoteSecureElementPasses: async () => [],
  paymentPassSuffixExistsInAppleWallet: async () => false,
  paymentPassSuffixExistsInRemoteAppleWallet: async () => false,
  pushCardToAppleWallet: noKit,
  getAppleWalletActivationData: noKit,
  activateAppleWalletCard: noKit,
  initializeAppleWalletOemTokenization: noKit,
  answerIssuerExtension: () => {},
  authoriseIssuerExtension: () => {},
  listenForAppleWalletChanges: () => () => {},
};
