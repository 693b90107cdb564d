import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { openSplashModal, type CashbackSplashModals } from './splashModals';

/** Every prompt's screen calls this, so that the next one opens when the customer has left it. */
export function useRegisterSplashModal(modal: CashbackSplashModals) {
  const { addListener } = useNavigation();
  const { walletId } = (useRoute().params ?? {}) as { walletId?: string };
  useEffect(() => {
    const close = openSplashModal(modal, walletId);
    // Once: whatever the customer opens from here is no prompt.
    const stopListening = addListener('blur', () => {
      stopListening();
      close();
    });
    return stopListening;
  }, [addListener, modal, walletId]);
}
