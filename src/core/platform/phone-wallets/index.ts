export { AppleAddPassButton } from './AppleAddPassButton';
export { appleWallet } from './apple';
export { googleWallet } from './google';
export {
  AppleWalletActivationState,
  type AppleWalletActivationData,
  type AppleWalletPass,
  type AppleWalletTokenization,
  type CardDataParameters,
  type GoogleWalletLaunch,
  type GoogleWalletToken,
  type IssuerExtension,
  type IssuerPassEntry,
} from './types';
