import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { openSplashModal, type CashbackSplashModals } from './splashModals';

/** The screen of every prompt calls this hook, so that the next prompt opens when the customer leaves the screen. */
export function useRegisterSplashModal(modal: CashbackSplashModals) {
  const { addListener } = useNavigation();
  const { walletId } = (useRoute().params ?? {}) as { walletId?: string };
  useEffect(() => {
    const close = openSplashModal(modal, walletId);
    // Only once: the screens that the customer opens from here aren't prompts.
    const stopListening = addListener('blur', () => {
      stopListening();
      close();
    });
    return stopListening;
  }, [addListener, modal, walletId]);
}
