export { addToSplashModalsStack, CashbackSplashModals, showWallet } from './splashModals';
export { useCardholderOnboardingModal } from './useCardholderOnboardingModal';
export { useRegisterSplashModal } from './useRegisterSplashModal';
