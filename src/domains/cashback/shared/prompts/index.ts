export {
  addToSplashModalsStack,
  CashbackSplashModals,
  showWallet,
  withdrawSplashModal,
} from './splashModals';
export { useCardholderOnboardingModal } from './useCardholderOnboardingModal';
export { useRegisterSplashModal } from './useRegisterSplashModal';
