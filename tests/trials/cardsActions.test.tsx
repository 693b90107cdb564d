import { screen } from '@testing-library/react';
import { cardAccount, findCard } from '@sandbox/cashback/data';
import { CardsRoutes } from '@/domains/cashback/cards/routeNames';
import { TEST as ORDER } from '@/domains/cashback/cards/order/views';
import { OnboardingRoutes } from '@/domains/cashback/onboarding/routeNames';
import { TEST as SIGNUP } from '@/domains/cashback/onboarding/signup/steps/Confirmation';
import { app, sandbox, tryActions } from './tryActions';

const find = (name: string) => sandbox.world.customers.find(({ firstName }) => firstName === name)!;
const card = { walletId: 'w-2005', cardId: 'w-2005-card' };
const openOrder = async () => {
  await app.go(CardsRoutes.OrderPhysicalCard, card);
};

const openSignup = () => app.go(OnboardingRoutes.Signup);

tryActions(
  'cards',
  [
    {
      operations: ['CreateServiceOrder'],
      customer: 'Sam',
      async prepare() {
        await openSignup();
        for (const text of ['Next', 'Next', 'Get started']) await app.pressText(text);
        await app.press('signup-main-cardholder-additional-no');
        await app.pressText('Next');
        await app.press(SIGNUP.AGREE);
      },
      button: SIGNUP.SUBMIT,
      comeBack: openSignup,
      done: () => cardAccount(sandbox.world, find('Sam')).wallets.length,
      shows: "We've received your order",
      unknown: /whether your order was placed/,
    },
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
      done: () => (findCard(sandbox.world, find('Grace'), card.cardId)?.type === 'PHYSICAL' ? 1 : 0),
      shows: 'Your card is on its way',
      unknown: /whether your card was ordered/,
    },
  ],
  {},
);
