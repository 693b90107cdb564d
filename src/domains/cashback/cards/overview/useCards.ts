import { useEffect, useRef, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { useOTPResponse } from '@/components/response-handler';
import { useIDVerificationRedirect } from '../../onboarding';
import { useCbcLimitsQuery } from '../../wallet';
import { useTrackCashbackCardAppleWalletAlertViewedOnce } from '../analytics';
import { sortWalletCardsByMainCardholder } from '../cardRules';
import {
  useToggleAtmWithdrawal,
  useToggleBlockCard,
  useToggleContactless,
  useToggleMagstripe,
} from '../controls/useToggleSettings';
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

  const cards = sortWalletCardsByMainCardholder(wallet.data?.wallet?.cards);
  const focus = useFocusedCard(cards);
  const [toggleBlockCard, isBlocking] = useToggleBlockCard();
  const [toggleAtmWithdrawal, isTogglingAtm] = useToggleAtmWithdrawal();
  const [toggleContactless, isTogglingContactless] = useToggleContactless();
  const [toggleMagstripe, isTogglingMagstripe] = useToggleMagstripe();
  // Refreshes the cards after each change, since an earlier query that is still running may return the old settings.
  const thenLookAgain = (toggle: typeof toggleBlockCard) => (card: CashbackCardType) =>
    toggle(card).then(refresh);

  return {
    walletId,
    results: [wallet],
    /** A link may lead to a wallet that no longer exists. */
    isMissing: wallet.data?.wallet === null,
    limits: limits.data?.limits,
    cards,
    ...focus,
    isBusy: isBlocking || isTogglingAtm || isTogglingContactless || isTogglingMagstripe,
    toggles: {
      toggleBlockCard: thenLookAgain(toggleBlockCard),
      toggleAtmWithdrawal: thenLookAgain(toggleAtmWithdrawal),
      toggleContactless: thenLookAgain(toggleContactless),
      toggleMagstripe: thenLookAgain(toggleMagstripe),
    },
    /** Sends its event once, however many cards the customer looks at. */
    trackAppleOffer: useTrackCashbackCardAppleWalletAlertViewedOnce(),
    activate: ({ id }: CashbackCardType) => navigate(CardsRoutes.Activation, { cardIdToActivate: id }),
  };
}
