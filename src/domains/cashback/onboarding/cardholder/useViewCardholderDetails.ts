/*
 * Loads one card and decides where a tap on its holder's email or mobile number leads. For the
 * main cardholder a tap sets `explained`, from which the explanation can lead on to the account
 * settings; for others it opens the page for the edit. The tap is tracked before that choice, so
 * both outcomes are reported, told apart by `is_primary`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { SettingsRoutes } from '@/domains/settings/routeNames';
import { useCbcCardQuery } from '../../cards';
import { cashbackCardCardholderEntity, cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackCardCardholderDetailsPageViewedOnce,
  useTrackCashbackCardCardholderEditEmailPageViewed,
  useTrackCashbackCardCardholderEditMobilePageViewed,
} from '../analytics';
import { OnboardingRoutes } from '../routeNames';

type Card = { cardId: string; walletId: string };

/** The contexts of events about a card. */
export const contextsOf = ({ cardId, walletId }: Card, isPrimary?: boolean) => ({
  contexts: [
    cashbackCardCustomerEntity({ wallet_id: walletId }),
    cashbackCardCardholderEntity({
      card_id: cardId,
      ...(isPrimary !== undefined && { is_primary: isPrimary }),
    }),
  ],
});

export function useViewCardholderDetails(params: Card) {
  const { navigate } = useNavigation();
  const enabled = useBooleanFlagValue(FeatureId.CASHBACK_CARDHOLDER_DETAILS, false);
  // With the flag off nothing is fetched, so `card` stays undefined and `isPrimary` is false.
  const response = useCbcCardQuery({ variables: { cardId: params.cardId }, skip: !enabled });
  useRefreshOnFocus(response);
  const card = response.data?.card;

  const trackViewed = useTrackCashbackCardCardholderDetailsPageViewedOnce();
  const trackEmail = useTrackCashbackCardCardholderEditEmailPageViewed();
  const trackMobile = useTrackCashbackCardCardholderEditMobilePageViewed();
  // An effect event reads the current `params` without being a dependency, so the effect below can
  // run on mount alone.
  const trackView = useEffectEvent(() => trackViewed({}, contextsOf(params)));
  useEffect(() => trackView(), []);

  // The main cardholder's details are changed in the account settings. An explanation says so.
  const [explained, setExplained] = useState<'email' | 'mobile'>();
  const isPrimary = card?.isMainCardHolder ?? false;
  return {
    enabled,
    response,
    card,
    explained,
    editEmail: () => {
      trackEmail({}, contextsOf(params, isPrimary));
      if (isPrimary) setExplained('email');
      else navigate(OnboardingRoutes.EditCardholderEmail, params);
    },
    editMobile: () => {
      trackMobile({}, contextsOf(params, isPrimary));
      if (isPrimary) setExplained('mobile');
      else navigate(OnboardingRoutes.EditCardholderMobile, params);
    },
    closeExplanation: () => setExplained(undefined),
    // The explanation is closed first, or it would still be open when the customer returns from
    // the settings.
    openSettings: () => {
      setExplained(undefined);
      navigate(SettingsRoutes.AccountSettings);
    },
  };
}
