export {
  addToSplashModalsStack,
  CashbackSplashModals,
  showWallet,
  withdrawSplashModal,
} from './splashModals';
export { useRegisterSplashModal } from './useRegisterSplashModal';
