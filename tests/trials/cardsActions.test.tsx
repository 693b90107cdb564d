import { screen } from '@testing-library/react';
import { findCard } from '@sandbox/cashback/data';
import { CardsRoutes } from '@/domains/cashback/cards/routeNames';
import { TEST as ORDER } from '@/domains/cashback/cards/order/views';
import { app, sandbox, tryActions } from './tryActions';

const grace = () => sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!;
const card = { walletId: 'w-2005', cardId: 'w-2005-card' };
const openOrder = async () => {
  await app.go(CardsRoutes.OrderPhysicalCard, card);
};

tryActions(
  'cards',
  [
    {
      operations: ['CbcConvertToPhysical'],
      customer: 'Grace',
      async prepare() {
        await openOrder();
        await app.press(ORDER.ONBOARDING_SUBMIT);
        await screen.findByText('16 Mill Lane,');
      },
      button: ORDER.CONFIRMATION_SUBMIT,
      comeBack: openOrder,
      done: () => (findCard(sandbox.world, grace(), card.cardId)?.type === 'PHYSICAL' ? 1 : 0),
      shows: 'Your card is on its way',
      unknown: /whether your card was ordered/,
    },
  ],
  {},
);
