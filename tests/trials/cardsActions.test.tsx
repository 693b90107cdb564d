import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { cardAccount, findCard } from '@sandbox/cashback/data';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { display } from '@tests/support/whatHappened';
import { CardsRoutes } from '@/domains/cashback/cards/routeNames';
import { TEST as ORDER } from '@/domains/cashback/cards/order/views';
import { OnboardingRoutes } from '@/domains/cashback/onboarding/routeNames';
import { TEST as SIGNUP } from '@/domains/cashback/onboarding/signup/steps/Confirmation';
import { app, press, sandbox, tryActions } from './tryActions';

const find = (name: string) => sandbox.world.customers.find(({ firstName }) => firstName === name)!;
const card = { walletId: 'w-2005', cardId: 'w-2005-card' };
const openOrder = async () => {
  await app.go(CardsRoutes.OrderPhysicalCard, card);
};

const noor = { walletId: 'w-1015', cardId: 'w-1015-card-2' };
const noorsContact = () => findCard(sandbox.world, find('Jack'), noor.cardId)!.holderDetails;
const codesSent = () => oneTimeCodes(sandbox.world).textMessages;
/** Opens a form for Noor's contact details. It asks for the password, unless it has news or was open. */
const openContact = async (route: string) => {
  await app.go(route, noor);
  await waitFor(() =>
    expect(display().join()).toMatch(/account password|has been updated|went wrong|security code/),
  );
  const field = screen.queryByTestId('password-verification-input');
  if (!field) return;
  await act(async () => fireEvent.change(field, { target: { value: 'sandbox' } }));
  await press('password-verification-submit');
};
const openMobile = () => openContact(OnboardingRoutes.EditCardholderMobile);
const openEmail = () => openContact(OnboardingRoutes.EditCardholderEmail);
const enterMobile = async () => {
  await openMobile();
  await app.type('edit-mobile-input', '07700 900998');
};

const openIdentityCheck = () => app.go(OnboardingRoutes.IDVerification);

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
    {
      operations: ['CbcCreateDocumentCheck'],
      customer: 'Ivy',
      async prepare() {
        await openIdentityCheck();
        await app.pressText('Get started');
        await app.pressText('Continue');
        await screen.findByText('A clear sample');
      },
      button: 'A clear sample',
      comeBack: openIdentityCheck,
      done: () => (cardAccount(sandbox.world, find('Ivy')).identity.reason === 'AWAITING_RESULT' ? 1 : 0),
      shows: "We're working on it",
      unknown: 'Something went wrong',
    },
    {
      operations: ['CbcSetCardHolderEmail'],
      customer: 'Jack',
      async prepare() {
        await openEmail();
        const field = await screen.findByLabelText('Email Address');
        await act(async () => fireEvent.change(field, { target: { value: 'noor@example.com' } }));
      },
      button: 'Next',
      comeBack: openEmail,
      done: () => (noorsContact().email === 'noor@example.com' ? 1 : 0),
      shows: 'Your email address has been updated.',
      unknown: 'Something went wrong',
    },
    {
      operations: ['CbcSetCardHolderMobile'],
      customer: 'Jack',
      prepare: enterMobile,
      button: 'edit-mobile-submit',
      comeBack: openMobile,
      done: () => (codesSent().length > 0 ? 1 : 0),
      shows: 'Enter the security code',
      unknown: 'Something went wrong',
    },
    {
      operations: ['CbcVerifyCardHolderMobile'],
      customer: 'Jack',
      async prepare() {
        await enterMobile();
        await app.press('edit-mobile-submit');
        const [code] = /\d{6}/.exec(codesSent()[0]!.text)!;
        await app.type('confirm-mobile-otp', code);
      },
      button: 'confirm-mobile-submit',
      comeBack: openMobile,
      done: () => (noorsContact().mobile === '07700 900998' ? 1 : 0),
      shows: 'Your mobile number has been updated.',
      unknown: /^We couldn't check the code/,
    },
  ],
  {
    CbcSetRetailerFavourite: 'a switch: every press counts',
    CbcSetCardHolderMarketing: 'a switch: every press counts',
    CbcGenerateTimeBasedSecret: 'changes nothing',
  },
);
