import { noKit } from './noKit';
import type { AppleWallet } from './types';

/** Android has no such wallet, and an iPhone none that the app can reach without the kit. */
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
