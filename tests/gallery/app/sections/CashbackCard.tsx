/*
 * Draws the face of one sample card in three states: active, virtual and blocked, and waiting for
 * activation at a width of 184. Each later state is a copy of the same card with a few fields
 * replaced.
 */
import { CardFace } from '@/domains/cashback/cards/face/CardFace';
import { Sample } from '../Sample';

/**
 * `as const` keeps values such as 'ACTIVE' as literal types instead of widening them to string.
 */
const card = {
  id: '1',
  last4Digits: '4821',
  type: 'PHYSICAL',
  status: 'ACTIVE',
  blocked: false,
  holderDetails: { firstName: 'Alex', lastName: 'Morgan' },
} as const;

export const CashbackCard = () => (
  <>
    <Sample title="Active">
      <CardFace card={card} />
    </Sample>
    <Sample title="Virtual, blocked">
      <CardFace card={{ ...card, type: 'VIRTUAL', blocked: true }} />
    </Sample>
    <Sample title="To be activated, in a small place">
      <CardFace card={{ ...card, status: 'INACTIVE' }} style={{ width: 184 }} onActivate={() => {}} />
    </Sample>
  </>
);
