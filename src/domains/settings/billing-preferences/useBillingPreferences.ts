import { useState } from 'react';
import { BillingCommunicationPreference } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen, useLeadOn } from '@/components/hooks';
import { useTrackBillingPreferenceConfirmed } from '@/domains/bills';
import { SettingsRoutes } from '../routeNames';
import {
  GetBillingPreferencesDocument,
  useBillingCommunicationPreferenceMutation,
  useGetBillingPreferencesQuery,
} from './billingPreferences.generated';

export const BILLING_TYPE = {
  EMAIL: BillingCommunicationPreference.BillingCommunicationPreferenceEmail,
  PRINT: BillingCommunicationPreference.BillingCommunicationPreferencePrint,
} as const;

/** The stored choice. Customers who haven't chosen get paper bills. */
function useStoredBillingType() {
  const result = useGetBillingPreferencesQuery({ notifyOnNetworkStatusChange: true });
  const isPaperless = result.data?.customerBilling?.billingPreferences?.email;
  return { result, stored: result.data && (isPaperless ? BILLING_TYPE.EMAIL : BILLING_TYPE.PRINT) };
}

export function useBillingPreferences() {
  const { result, stored } = useStoredBillingType();
  const { navigate } = useNavigation();
  const isOpen = useIsOpen();
  const leadOn = useLeadOn();
  const [save, { loading: isSaving }] = useBillingCommunicationPreferenceMutation();
  const trackConfirmed = useTrackBillingPreferenceConfirmed();
  // A new choice wins over a response that arrives later.
  const [tapped, select] = useState<BillingCommunicationPreference>();
  const billingType = tapped ?? stored;

  const submit = async () => {
    if (!billingType) return;
    try {
      await save({
        variables: { billingCommunicationPreference: billingType },
        refetchQueries: [{ query: GetBillingPreferencesDocument }],
      });
    } catch {
      if (isOpen.current) void InfoAlert('Oops!', 'We’re having some trouble. Please try again later.');
      return;
    }
    trackConfirmed({ delivery_method: billingType });
    leadOn(() => navigate(SettingsRoutes.BillingPreferencesSuccess, { billingType }));
  };

  return { result, billingType, select, submit, isSaving };
}
