import { entities, withData } from '@/core/analytics/events';

/** The schema registry's vendor of the card's events. */
export const CARD = 'zo.ru.zu.davuredu';

export const { cashbackCardCardholderEntity, cashbackCardCustomerEntity } = entities(CARD, {
  cashback_card_customer: withData<{ wallet_id: string }>('1-0-2'),
  cashback_card_cardholder: withData<{ card_id: string; is_primary?: boolean }>('1-0-1'),
});
