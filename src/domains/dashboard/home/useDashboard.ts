/*
 * Gathers what Home needs to draw itself: the pop-ups and suggested actions from the content
 * cards, the flag for the tiles, and the kept heights of three sections. Each height follows the
 * loading of its own source, so one slow query doesn't hold back the other sections.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import {
  useEnergyMrAccountServicesQuery,
  useFixedLineGetMyServicesQuery,
  useGetDashboardServicesQuery,
  useInsurancePolicyCountQuery,
} from '@/core/graphql/services.generated';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { exitApp, useAndroidBackButton } from '@/core/platform/back-button';
import { useAccount } from '@/core/session/state/account';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { isFirstLoad, useLoadedAhead } from '@/components/hooks';
import { useBrazeContentCards } from '../content-cards/useBrazeContentCards';
import { useSurveyInvitation } from '../feedback/useSurveyInvitation';
import { useKeptHeight } from './useKeptHeight';

/**
 * The useKeptHeight calls in the returned object are hooks too, so no early return may come before
 * them. For the same reason the queries are skipped, and not left out, while there is no account.
 */
export function useDashboard() {
  const { popupCards, suggestedActionCards, loading } = useBrazeContentCards();
  const hasTiles = useBooleanFlagValue(FeatureId.SERVICE_DASHBOARD_AND_HOME_PAGE, false);
  const hasSuggestedActions = useBooleanFlagValue(FeatureId.BRAZE_SUGGESTED_ACTIONS, false);
  const { configured, enabled } = useAtomValue(secureAccessAtom);
  const isFocused = useIsFocused();
  const { accountId } = useAccount();
  // Loaded for the Services tab, so that its rows don't move when the customer opens it.
  useLoadedAhead(useInsurancePolicyCountQuery({ variables: { accountId }, skip: !accountId }));
  useLoadedAhead(useFixedLineGetMyServicesQuery());
  // PrepareHome asks the same two queries during the start, so their data may already be there
  // when Home opens.
  const services = useGetDashboardServicesQuery({ variables: { accountId }, skip: !accountId });
  const energy = useEnergyMrAccountServicesQuery({ skip: !accountId });
  useSurveyInvitation();
  useAndroidBackButton(exitApp);

  // The invitation to turn on the app lock is about to open.
  const isChoosingLock = configured && enabled === null;
  // A null means that the customer hasn't answered yet, while false is an answer and lets the
  // pop-ups through.
  return {
    popups: isFocused && !isChoosingLock ? popupCards : [],
    suggestedActions: hasSuggestedActions ? suggestedActionCards : [],
    hasTiles,
    notifications: useKeptHeight('notifications', loading),
    tiles: useKeptHeight('tiles', isFirstLoad(services)),
    prepay: useKeptHeight('prepay', isFirstLoad(energy)),
  };
}
