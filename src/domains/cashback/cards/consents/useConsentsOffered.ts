import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';

/** Whether open banking consents are switched on. If not, the screen leads to the dashboard. */
export function useConsentsOffered() {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_OPEN_BANKING_CONSENT, false);
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isOffered) navigate(WalletRoutes.Dashboard);
  }, [isFocused, isOffered, navigate]);
  return isOffered;
}
