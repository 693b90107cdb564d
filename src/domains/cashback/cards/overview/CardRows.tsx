import { useAtomValue } from 'jotai';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { Sections } from '@/components/display';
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

type Props = Pick<ReturnType<typeof useCards>, 'walletId' | 'limits' | 'toggles' | 'trackAppleOffer'> & {
  card: CashbackCardType;
};

/** The settings and offers for one card. Offers that the customer has dismissed come last. */
export function CardRows({ card, walletId, limits, toggles, trackAppleOffer }: Props) {
  const canOrder = useBooleanFlagValue(FeatureId.CASHBACK_ORDER_PHYSICAL_CARD, true);
  // The API may still return an ordered card as virtual for a while.
  const { status: order } = useAtomValue(physicalCardOrder.stateOf(card.id));
  const isActive = card.status === CASHBACK_CARD_STATUS.ACTIVE;
  const apple = useAppleWallet(card, walletId);
  const google = useGoogleWallet(card);
  const [isAppleDismissed] = useAddToAppleWalletDismissed();
  const [isGoogleDismissed] = useAddToGoogleWalletDismissed();
  const appleOffer = apple.canAdd && (
    <AppleWallet card={card} walletId={walletId} wallet={apple} trackViewed={trackAppleOffer} />
  );
  const googleOffer = google.canAdd && <GoogleWallet card={card} walletId={walletId} wallet={google} />;
  return (
    <>
      {canOrder && canConvertToPhysicalCard(card) && order !== 'done' && (
        <OrderPhysicalCardOffer cardId={card.id} walletId={walletId} />
      )}
      <BlockCard isBlocked={card.blocked} onToggle={() => void toggles.toggleBlockCard(card)} />
      {isActive && <CardDetails cardId={card.id} walletId={walletId} />}
      {!isAppleDismissed && appleOffer}
      <Sections
        sections={[
          {
            name: 'google',
            isLoading: google.isLoading && !isGoogleDismissed,
            content: !isGoogleDismissed && googleOffer,
          },
          {
            name: 'controls',
            content: isActive && card.type === CASHBACK_CARD_TYPE.PHYSICAL && (
              <SecurityControls card={card} contactlessLimit={limits?.contactless} {...toggles} />
            ),
          },
        ]}
      />
      {isAppleDismissed && appleOffer}
      {isGoogleDismissed && googleOffer}
    </>
  );
}
