import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { needing, useRefreshOnFocus } from '@/components/hooks';
import { useOTPResponse } from '@/components/response-handler';
import { useIDVerificationRedirect } from '../../onboarding';
import { useCbcLimitsQuery } from '../../wallet';
import { useTrackCashbackCardAppleWalletAlertViewedOnce } from '../analytics';
import { sortWalletCardsByMainCardholder } from '../cardRules';
import { cardSetting } from '../controls/cardSetting';
import { settings, type Change } from '../controls/settings';
import { CardsRoutes } from '../routeNames';
import type { CashbackCardType } from '../types';
import { useGetCbcWalletCardsWithFlagsQuery } from './cards.generated';

/** Milliseconds for which the placeholder stays after the carousel has stopped. */
const SETTLING = 400;

/** The card in the centre of the carousel, and whether the carousel is moving. */
function useFocusedCard(cards: readonly CashbackCardType[]) {
  const [activeSlideIndex, setActiveSlideIndex] = useState(0);
  const [isMoving, setMoving] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  // The list may have become shorter.
  const index = Math.min(activeSlideIndex, Math.max(0, cards.length - 1));
  return {
    activeSlideIndex: index,
    focusedCard: cards[index],
    isMoving,
    onScrollStart() {
      clearTimeout(timer.current);
      setMoving(true);
    },
    onScrollEnd(settled: number) {
      setActiveSlideIndex(settled);
      timer.current = setTimeout(() => setMoving(false), SETTLING);
    },
  };
}

export function useCards() {
  const { walletId } = useRouteParams(CardsRoutes.WalletCards);
  const { navigate } = useNavigation();
  const options = { context: { withCastleToken: true } };
  const wallet = useGetCbcWalletCardsWithFlagsQuery({
    ...options,
    variables: { walletId },
    // With `network-only`, a switch wouldn't show its change while the cards are fetched again.
    fetchPolicy: 'cache-and-network',
  });
  const limits = useCbcLimitsQuery(options);
  useOTPResponse({ data: limits });
  const refresh = useRefreshOnFocus(wallet);
  useIDVerificationRedirect();

  const isMissing = wallet.data?.wallet === null;
  const cards = sortWalletCardsByMainCardholder(wallet.data?.wallet?.cards);
  const focus = useFocusedCard(cards);
  const saving = useAtomValue(cardSetting.stateOf(focus.focusedCard?.id ?? ''));
  const toggleOf = (setting: Change['setting']) => async (card: CashbackCardType) => {
    await cardSetting.run(card.id, { cardId: card.id, setting, isOn: !settings[setting].isOn(card) });
    // An earlier query that is still running may return the old settings.
    await refresh();
  };

  return {
    walletId,
    results: isMissing ? wallet : needing(wallet, wallet.data?.wallet?.cards),
    /** A link may lead to a wallet that no longer exists. */
    isMissing,
    limits,
    cards,
    ...focus,
    isBusy: saving.status === 'running',
    toggles: {
      toggleBlockCard: toggleOf('block'),
      toggleAtmWithdrawal: toggleOf('atmWithdrawals'),
      toggleContactless: toggleOf('contactless'),
      toggleMagstripe: toggleOf('magstripe'),
    },
    /** Sends its event once, however many cards the customer looks at. */
    trackAppleOffer: useTrackCashbackCardAppleWalletAlertViewedOnce(),
    activate: ({ id }: CashbackCardType) => navigate(CardsRoutes.Activation, { cardIdToActivate: id }),
  };
}
