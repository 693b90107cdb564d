export { useAddToAppleWalletDismissed, useAddToGoogleWalletDismissed } from './phoneWalletPreferences';
export { WalletOffer } from './WalletOffer';

export {
  useAppleWalletOnboardingVisibility,
  useAppleWalletVerificationVisibility,
} from './apple-onboarding/visibility';
export { AppleWalletOffer } from './apple/AppleWalletOffer';
export {
  canAddToAppleWallet,
  useAppleWalletStatus,
  useListenForAppleWalletChanges,
} from './apple/appleWalletStatus';
export { useAddToAppleWallet } from './apple/useAddToAppleWallet';

export { ActivityGate } from './google-activation/ActivityGate';
export { AddToGoogleWalletButton } from './google/AddToGoogleWalletButton';
export { GoogleWalletCheckResult, checkGoogleWalletTokenStatus } from './google/tokenStatus';
export { useAddToGoogleWallet } from './google/useAddToGoogleWallet';
export { useGoogleWalletOnboardingVisibility } from './google/useGoogleWalletOnboardingVisibility';
