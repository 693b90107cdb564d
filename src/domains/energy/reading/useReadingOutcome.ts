import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNavigation } from '@/app/navigation';
import { EnergyRoutes } from '../routeNames';
import { useSubmitReadingForm } from '../state';

/**
 * Leads from the screens with the digits to how sending them went: at once, or when the customer comes back to them.
 * What has been sent can't be reached any more, and what hasn't is still there.
 */
export function useReadingOutcome() {
  const [{ sending }, setForm] = useSubmitReadingForm();
  const { navigate, replace } = useNavigation();
  useFocusEffect(
    useCallback(() => {
      if (sending === 'sent') replace(EnergyRoutes.CompleteReading, { success: true });
      if (sending === 'failed') {
        setForm((form) => ({ ...form, sending: undefined }));
        navigate(EnergyRoutes.CompleteReading, { success: false });
      }
    }, [sending, setForm, navigate, replace]),
  );
}
