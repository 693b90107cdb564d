// What the cards screen takes from here: for each of the phones' wallets what it has of a card, what adds one, and the
// row that offers it.

export { AddToGoogleWalletButton } from './google/AddToGoogleWalletButton';
export { GoogleWalletCheckResult, useGoogleWalletTokenStatus } from './google/tokenStatus';
export { useAddToGoogleWallet } from './google/useAddToGoogleWallet';

export { AppleWalletOffer } from './apple/AppleWalletOffer';
export {
  AppleWalletStatus,
  canAddToAppleWallet,
  useAppleWalletStatus,
  useListenForAppleWalletChanges,
} from './apple/appleWalletStatus';
export { useAddToAppleWallet } from './apple/useAddToAppleWallet';

export { WalletOffer } from './WalletOffer';
