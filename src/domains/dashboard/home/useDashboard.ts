import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import {
  useFixedLineGetMyServicesQuery,
  useInsurancePolicyCountQuery,
} from '@/app/account/services.generated';
import { useBooleanFlagValue } from '@/app/flags';
import { exitApp, useAndroidBackButton } from '@/app/platform/back-button';
import { useAccount } from '@/auth/state/account';
import { secureAccessAtom } from '@/auth/state/settings';
import { useBrazeContentCards } from '../cards/useBrazeContentCards';
import { useSurveyInvitation } from '../feedback/useSurveyInvitation';

export function useDashboard() {
  const { popupCards, suggestedActionCards } = useBrazeContentCards();
  const hasTiles = useBooleanFlagValue('service_dashboard_and_home_page', false);
  const hasSuggestedActions = useBooleanFlagValue('braze_suggested_actions', false);
  const { configured, enabled } = useAtomValue(secureAccessAtom);
  const isFocused = useIsFocused();
  const { accountId } = useAccount();
  // The Services tab finds the answers in the cache, so that no row appears under the customer's finger.
  useInsurancePolicyCountQuery({ variables: { accountId }, skip: !accountId });
  useFixedLineGetMyServicesQuery();
  useSurveyInvitation();
  useAndroidBackButton(exitApp);

  // Another screen is about to ask how the app should be locked.
  const isChoosingLock = configured && enabled === null;
  return {
    popups: isFocused && !isChoosingLock ? popupCards : [],
    suggestedActions: hasSuggestedActions ? suggestedActionCards : [],
    hasTiles,
  };
}
