/*
 * Puts together the settings and offers below the focused card. The flags, the card's status and
 * type, and the shared state of its order decide which rows exist, while a short wait decides when
 * and where the slower ones appear. The order offer, the block switch and the card details don't
 * take part in that wait.
 */
import { useAtomValue } from 'jotai';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { isFirstLoad, useShortWait } from '@/components/hooks';
import { useAddToAppleWalletDismissed, useAddToGoogleWalletDismissed } from '../../phone-wallets';
import { CASHBACK_CARD_STATUS, CASHBACK_CARD_TYPE } from '../../shared/constants';
import { canConvertToPhysicalCard } from '../cardRules';
import { physicalCardOrder } from '../order/physicalCardOrder';
import type { CashbackCardType } from '../types';
import { AppleWallet, useAppleWallet } from './AppleWallet';
import { BlockCard } from './BlockCard';
import { CardDetails } from './CardDetails';
import { GoogleWallet, useGoogleWallet } from './GoogleWallet';
import { OrderPhysicalCardOffer } from './OrderPhysicalCardOffer';
import { SecurityControls } from './SecurityControls';
import type { useCards } from './useCards';

/**
 * Takes its types from useCards, so a change to that hook's result shows up here at compile time.
 */
type Props = Pick<ReturnType<typeof useCards>, 'walletId' | 'limits' | 'toggles' | 'trackAppleOffer'> & {
  card: CashbackCardType;
};

/** The settings and offers for one card. Offers come last if they are late or the customer has dismissed them. */
export function CardRows({ card, walletId, limits, toggles, trackAppleOffer }: Props) {
  const canOrder = useBooleanFlagValue(FeatureId.CASHBACK_ORDER_PHYSICAL_CARD, true);
  // The API may still return an ordered card as virtual for a while.
  const { status: order } = useAtomValue(physicalCardOrder.stateOf(card.id));
  // An inactive card loses its details and security controls but keeps the block switch.
  const isActive = card.status === CASHBACK_CARD_STATUS.ACTIVE;
  const apple = useAppleWallet(card, walletId);
  const google = useGoogleWallet(card);
  // The offers and the limit would move the switches below them.
  const { isReady, isLate } = useShortWait(apple.isLoading || google.isLoading || isFirstLoad(limits));
  // The first item of the pair is whether the offer was dismissed. A late answer has the same
  // effect: with false and isLate true, the offer still goes below the security controls instead
  // of pushing them down.
  const isAppleLast = useAddToAppleWalletDismissed()[0] || isLate;
  const isGoogleLast = useAddToGoogleWalletDismissed()[0] || isLate;
  // Built once but placed in two slots with opposite conditions, so it appears at most once. If
  // canAdd is false, the value is false and React renders nothing.
  const appleOffer = apple.canAdd && (
    <AppleWallet card={card} walletId={walletId} wallet={apple} trackViewed={trackAppleOffer} />
  );
  const googleOffer = google.canAdd && <GoogleWallet card={card} walletId={walletId} wallet={google} />;
  // The offer needs three things: the flag, a card that can be converted and no finished order.
  // When the wait ended late, contactlessLimit is passed as undefined even if the limit has
  // arrived since, so that the switches keep their place.
  return (
    <>
      {canOrder && canConvertToPhysicalCard(card) && order !== 'done' && (
        <OrderPhysicalCardOffer cardId={card.id} walletId={walletId} />
      )}
      <BlockCard isBlocked={card.blocked} onToggle={() => void toggles.toggleBlockCard(card)} />
      {isActive && <CardDetails cardId={card.id} walletId={walletId} />}
      {isReady && (
        <>
          {!isAppleLast && appleOffer}
          {!isGoogleLast && googleOffer}
          {isActive && card.type === CASHBACK_CARD_TYPE.PHYSICAL && (
            <SecurityControls
              card={card}
              contactlessLimit={isLate ? undefined : limits.data?.limits?.contactless}
              {...toggles}
            />
          )}
          {isAppleLast && appleOffer}
          {isGoogleLast && googleOffer}
        </>
      )}
    </>
  );
}
