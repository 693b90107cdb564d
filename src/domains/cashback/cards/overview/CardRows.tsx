import { FeatureId, useBooleanFlagValue } from '@/app/flags';
import { canConvertToPhysicalCard } from '../../cards';
import { CASHBACK_CARD_STATUS, CASHBACK_CARD_TYPE } from '../../constants';
import { BlockCard } from './BlockCard';
import { CardDetails } from './CardDetails';
import { OrderPhysicalCard } from './OrderPhysicalCard';
import { SecurityControls } from './SecurityControls';
import type { useCards, WalletCard } from './useCards';

type Props = Pick<ReturnType<typeof useCards>, 'walletId' | 'limits' | 'toggles'> & { card: WalletCard };

/** What concerns one card. */
export function CardRows({ card, walletId, limits, toggles }: Props) {
  const canOrder = useBooleanFlagValue(FeatureId.CASHBACK_ORDER_PHYSICAL_CARD, true);
  const isActive = card.status === CASHBACK_CARD_STATUS.ACTIVE;
  return (
    <>
      {canOrder && canConvertToPhysicalCard(card) && (
        <OrderPhysicalCard cardId={card.id} walletId={walletId} />
      )}
      <BlockCard isBlocked={card.blocked} onToggle={() => void toggles.toggleBlockCard(card)} />
      {isActive && <CardDetails cardId={card.id} walletId={walletId} />}
      {isActive && card.type === CASHBACK_CARD_TYPE.PHYSICAL && (
        <SecurityControls card={card} contactlessLimit={limits?.contactless ?? 0} {...toggles} />
      )}
    </>
  );
}
