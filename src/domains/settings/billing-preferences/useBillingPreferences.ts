/*
 * Decides which billing type the form shows and sends it on request. A tap comes first, then the
 * input of a running change, then a value that was just saved, and last the server's answer. When
 * the change is done, the success screen opens with that same change as its parameters.
 */
import { useState } from 'react';
import type { BillingCommunicationPreference } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { useAction, useJustSaved } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { SettingsRoutes } from '../routeNames';
import { BILLING_TYPE, billingPreferenceChange } from './billingPreferenceChange';
import { useGetBillingPreferencesQuery } from './billingPreferences.generated';

/** The stored choice. Customers who haven't chosen get paper bills. */
function useStoredBillingType() {
  const result = useGetBillingPreferencesQuery({ notifyOnNetworkStatusChange: true });
  // Customers also change it on the website.
  useRefreshOnFocus(result);
  const isPaperless = result.data?.customerBilling?.billingPreferences?.email;
  // Stays undefined until there is data, so a preference that hasn't loaded isn't taken for paper.
  const stored = result.data && (isPaperless ? BILLING_TYPE.EMAIL : BILLING_TYPE.PRINT);
  // Bridges the time until the server catches up: if PRINT was saved and the query still says
  // EMAIL, PRINT is shown.
  const saved = useJustSaved(billingPreferenceChange, 'customer', (billingType) => billingType === stored);
  return { result, stored: saved ?? stored };
}

export function useBillingPreferences() {
  const { result, stored } = useStoredBillingType();
  const { navigate } = useNavigation();
  const { run, state, isRunning } = useAction(billingPreferenceChange, 'customer', {
    onDone: (_, change) => navigate(SettingsRoutes.BillingPreferencesSuccess, change),
  });
  // A new choice wins over a response that arrives later.
  const [tapped, select] = useState<BillingCommunicationPreference>();
  const billingType = tapped ?? (state.status === 'running' ? state.input.billingType : stored);

  return {
    result,
    billingType,
    select,
    // Does nothing while no type is known.
    submit: () => billingType && run({ billingType }),
    isSaving: isRunning,
  };
}
