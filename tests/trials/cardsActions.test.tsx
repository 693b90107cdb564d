/*
 * Describes trials of the cards area as a table for tryActions: each row names the requests it
 * covers, how to reach the button, how to return to the page, how to count the effect in the
 * sandbox, and which texts tell success or doubt. The helpers above the table open pages and read
 * the sandbox's world directly, so an effect is measured on the server's side and not by what the
 * screen claims. Rows whose page needs a fresh id store their opening function in openAgain, which
 * prepare must therefore set before comeBack runs. The last argument gives a reason for operations
 * that have no row of their own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { activationCode, askForConsent, consents } from '@sandbox/cashback/cards/data';
import { cardAccount, findCard } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { display } from '@tests/support/whatHappened';
import { phone } from '@/core/platform/phone-panel/phone';
import { TEST as ACTIVATION } from '@/domains/cashback/cards/activation/ActivationSteps';
import { TEST as BLOCK } from '@/domains/cashback/cards/overview/BlockCard';
import { CardsRoutes } from '@/domains/cashback/cards/routeNames';
import { TEST as ORDER } from '@/domains/cashback/cards/order/orderPages';
import { OnboardingRoutes } from '@/domains/cashback/onboarding/routeNames';
import { TEST as SIGNUP } from '@/domains/cashback/onboarding/signup/steps/Confirmation';
import { app, press, sandbox, tryActions } from './tryActions';

/**
 * The exclamation mark hides a miss from the compiler: an unknown first name gives undefined, and
 * the failure surfaces in whichever helper uses the result.
 */
const find = (name: string) => sandbox.world.customers.find(({ firstName }) => firstName === name)!;
/**
 * The row for ordering a physical card looks this card up under the customer it signs in, so the
 * ids and that row's customer must stay in step.
 */
const card = { walletId: 'w-2005', cardId: 'w-2005-card' };
const openOrder = async () => {
  await app.go(CardsRoutes.OrderPhysicalCard, card);
};

/**
 * This card sits in the account of the customer whom the contact rows sign in, but its holder
 * details are those of another person.
 */
const noor = { walletId: 'w-1015', cardId: 'w-1015-card-2' };
/**
 * A function and not a constant, because the rows compare the details after the request has
 * changed them.
 */
const noorsContact = () => findCard(sandbox.world, find('Jack'), noor.cardId)!.holderDetails;
const codesSent = () => oneTimeCodes(sandbox.world).textMessages;
/** Opens a form for Noor's contact details. It asks for the password, unless it has news or was open. */
const openContact = async (route: string) => {
  // The page settles in one of several states, so the wait accepts a text from each of them.
  // Looking for the password field earlier could miss it and leave the form locked.
  await app.go(route, noor);
  await waitFor(() =>
    expect(display().join()).toMatch(/account password|has been updated|went wrong|security code/),
  );
  const field = screen.queryByTestId('password-verification-input');
  // Without a password field the form or its news is already showing, and there is nothing to
  // unlock.
  if (!field) return;
  await act(async () => fireEvent.change(field, { target: { value: 'sandbox' } }));
  await press('password-verification-submit');
};
const openMobile = () => openContact(OnboardingRoutes.EditCardholderMobile);
const openEmail = () => openContact(OnboardingRoutes.EditCardholderEmail);
/**
 * Stops before the submit button. The row for the mobile number presses it as the action under
 * trial, while the row for the security code presses it as part of its preparation.
 */
const enterMobile = async () => {
  await openMobile();
  await app.type('edit-mobile-input', '07700 900998');
};

const alex = () => sandbox.world.customers[0]!;
/**
 * Reads the first wallet anew on each call, so a check made after a request sees the current cards
 * and challenges.
 */
const wallet = () => cardAccount(sandbox.world, alex()).wallets[0]!;
/**
 * Waits for the block label, so that a press which follows finds the card's controls on the page.
 */
const openCards = async () => {
  await app.go(CardsRoutes.WalletCards, { walletId: wallet().id });
  await screen.findByText('Block card');
};
const hasConsent = (name: string) =>
  consents(sandbox.world, alex()).active.some(({ tppName }) => tppName === name);

/** Charges a card. Returns what it says about the payment. */
const pay = (usage: Parameters<typeof charge>[1]['usage']) =>
  charge(sandbox.world, {
    cardNumber: wallet().cards[0]!.number,
    amount: 900,
    merchant: 'Marlow Books',
    usage,
  });

/** The page that the last link or push message has led to. */
let openAgain = async () => {};
/**
 * Stores the opening function before calling it. Rows pass comeBack as an arrow around openAgain,
 * because handing over the variable itself would fix the empty function it holds while the table
 * is built.
 */
const openFirst = (open: () => Promise<void>) => (openAgain = open)();

async function openChallenge() {
  // Enrolment is set before the charge, since the steps below need a payment that waits for
  // approval. With another result there is no challenge token to open, and the check throws at
  // once instead of failing later on a missing page.
  cardAccount(sandbox.world, alex()).isEnrolled = true;
  const payment = pay('ONLINE');
  if (payment.result !== 'waiting') throw new Error('The payment needs no approval');
  // The phone's lock and its accepted prompt are in place before the page opens, so a press on
  // approve meets a device that can confirm.
  phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
  const challengeToken = payment.challenge.token;
  await openFirst(() => app.go(CardsRoutes.AuthorisePayment, { walletId: wallet().id, challengeToken }));
  await screen.findByText('Approve payment');
}
/**
 * Returns a function, so the challenges are counted when the trial asks and not when the table is
 * built.
 */
const isDecided = (status: string) => () =>
  wallet().challenges.filter((challenge) => challenge.status === status).length;

const openIdentityCheck = () => app.go(OnboardingRoutes.IDVerification);

const openSignup = () => app.go(OnboardingRoutes.Signup);

tryActions(
  'cards',
  [
    {
      operations: ['CreateServiceOrder'],
      customer: 'Sam',
      // Walks through the whole signup, since the order button comes after its last step. The
      // terms are agreed to last, just before the submit button that the trial presses.
      async prepare() {
        await openSignup();
        for (const text of ['Next', 'Next', 'Get started']) await app.pressText(text);
        await app.press('signup-main-cardholder-additional-no');
        await app.pressText('Next');
        await app.press(SIGNUP.AGREE);
      },
      button: SIGNUP.SUBMIT,
      comeBack: openSignup,
      // Gives the number of wallets and not a yes or no, so two wallets can be told from one.
      done: () => cardAccount(sandbox.world, find('Sam')).wallets.length,
      shows: "We've received your order",
      unknown: /whether your order was placed/,
    },
    {
      operations: ['CbcConvertToPhysical'],
      customer: 'Grace',
      // The address on the confirmation page shows that the second step has loaded before its
      // button is pressed.
      async prepare() {
        await openOrder();
        await app.press(ORDER.ONBOARDING_SUBMIT);
        await screen.findByText('16 Mill Lane,');
      },
      button: ORDER.CONFIRMATION_SUBMIT,
      comeBack: openOrder,
      // Becomes 1 when the card's type has changed. A repeated request can't raise it further,
      // unlike the counts of wallets or challenges.
      done: () => (findCard(sandbox.world, find('Grace'), card.cardId)?.type === 'PHYSICAL' ? 1 : 0),
      shows: 'Your card is on its way',
      unknown: /whether your card was ordered/,
    },
    {
      operations: ['CbcCreateDocumentCheck'],
      isLaterStep: true,
      customer: 'Ivy',
      // Goes as far as the choice of a sample document. Choosing it is itself the action, so its
      // label serves as the button.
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
      isLaterStep: true,
      isForm: true,
      customer: 'Jack',
      async prepare() {
        await openEmail();
        const field = await screen.findByLabelText('Email Address');
        await act(async () => fireEvent.change(field, { target: { value: 'noor@example.com' } }));
      },
      button: 'Next',
      comeBack: openEmail,
      // Compares with the address typed in prepare, so the two literals must be changed together.
      done: () => (noorsContact().email === 'noor@example.com' ? 1 : 0),
      shows: 'Your email address has been updated.',
      unknown: 'Something went wrong',
    },
    {
      operations: ['CbcSetCardHolderMobile'],
      isLaterStep: true,
      isForm: true,
      customer: 'Jack',
      prepare: enterMobile,
      button: 'edit-mobile-submit',
      comeBack: openMobile,
      // The number itself is still unchanged at this step, so a sent text message is the sign of
      // success. Several messages also count as 1.
      done: () => (codesSent().length > 0 ? 1 : 0),
      shows: 'Enter the security code',
      unknown: 'Something went wrong',
    },
    {
      operations: ['CbcVerifyCardHolderMobile'],
      isLaterStep: true,
      isCorrectable: true,
      customer: 'Jack',
      // The code exists only after the first form has been submitted, so that step belongs to the
      // preparation. The first run of six digits in the first text message is taken as the code.
      async prepare() {
        await enterMobile();
        await app.press('edit-mobile-submit');
        const [code] = /\d{6}/.exec(codesSent()[0]!.text)!;
        await app.type('confirm-mobile-otp', code);
      },
      button: 'confirm-mobile-submit',
      comeBack: openMobile,
      // Must match the number typed in enterMobile, which is stored once the code has been
      // accepted.
      done: () => (noorsContact().mobile === '07700 900998' ? 1 : 0),
      shows: 'Your mobile number has been updated.',
      unknown: /^We couldn't check the code/,
    },
    {
      operations: ['CbcActivateCard'],
      isCorrectable: true,
      customer: 'Omar',
      async prepare() {
        // Takes the first card of the first wallet, and uses it both for the route and for its
        // activation code, so the two belong together.
        const [card] = cardAccount(sandbox.world, find('Omar')).wallets[0]!.cards;
        await openFirst(() => app.go(CardsRoutes.Activation, { cardIdToActivate: card!.id }));
        await app.type(`${ACTIVATION.CODE}_0`, activationCode(card!));
      },
      button: ACTIVATION.SUBMIT,
      comeBack: () => openAgain(),
      // Counts active cards across the wallet, so a second card activated by mistake would show as
      // well.
      done: () =>
        cardAccount(sandbox.world, find('Omar')).wallets[0]!.cards.filter(({ status }) => status === 'ACTIVE')
          .length,
      shows: 'Your card is activated',
      unknown: /whether your card was activated/,
    },
    {
      operations: ['CbcBlockCard', 'CbcUnblockCard'],
      prepare: openCards,
      button: `${BLOCK.SWITCH}_OFF`,
      comeBack: openCards,
      done: () => (wallet().cards[0]!.blocked ? 1 : 0),
      shows: 'Blocked',
      unknown: /whether we could block your card/,
    },
    {
      operations: ['CashbackEnableMagstripe'],
      // The page for the magnetic stripe is opened for a refused payment, so a swipe is charged
      // first. If the sandbox accepted it, the row would have no refused transaction to open,
      // hence the throw.
      async prepare() {
        const payment = pay('MAGNETIC_STRIPE');
        if (payment.result !== 'declined') throw new Error('The payment was not refused');
        const transactionId = payment.transaction.id;
        await openFirst(() => app.go(CardsRoutes.MagstripeEnable, { walletId: wallet().id, transactionId }));
        await screen.findByText('Enable now');
      },
      button: 'Enable now',
      comeBack: () => openAgain(),
      done: () => (wallet().cards[0]!.flags.magstripeEnabled ? 1 : 0),
      shows: 'Retry your payment',
      unknown: /^Something went wrong/,
    },
    {
      operations: ['SubmitCBCConsent'],
      // Asks for a new consent and keeps its id in the stored opening function, so coming back
      // opens the same request and doesn't create a second one.
      async prepare() {
        const { id } = askForConsent(sandbox.world, alex(), 'Penny Planner');
        await openFirst(() =>
          app.go(CardsRoutes.OpenBankingAcceptConsent, { walletId: wallet().id, sessionId: id }),
        );
        await screen.findByText('Consent');
      },
      button: 'Consent',
      comeBack: () => openAgain(),
      done: () => (hasConsent('Penny Planner') ? 1 : 0),
      // The wallet.
      shows: /cashback earned$/,
      unknown: /whether your answer was saved/,
    },
    {
      operations: ['RevokeCBCConsent'],
      async prepare() {
        await openFirst(() =>
          app.go(CardsRoutes.OpenBankingRevokeConsent, { walletId: wallet().id, id: 'consent-1' }),
        );
        await screen.findByText('Revoke access');
      },
      button: 'Revoke access',
      comeBack: () => openAgain(),
      // Reversed compared with the consent row: the effect here is an absence, so a consent that
      // is no longer active counts as 1.
      done: () => (hasConsent('Pocket Ledger') ? 0 : 1),
      // The list of the others.
      shows: /^You may revoke any of these services/,
      unknown: /whether the access was revoked/,
    },
    {
      operations: ['CbcApproveChallenge'],
      prepare: openChallenge,
      button: 'Approve payment',
      comeBack: () => openAgain(),
      done: isDecided('ACCEPTED'),
      shows: /^(Payment approved|Relax...)$/,
      unknown: 'Something went wrong',
    },
    {
      operations: ['CbcRejectTransaction'],
      prepare: openChallenge,
      button: 'Decline payment',
      comeBack: () => openAgain(),
      done: isDecided('DECLINED'),
      shows: /^(Payment declined|Relax...)$/,
      unknown: 'Something went wrong',
    },
  ],
  {
    CbcEnableAtmWithdrawals: 'like CbcBlockCard',
    CbcDisableAtmWithdrawals: 'like CbcBlockCard',
    CbcEnableContactless: 'like CbcBlockCard',
    CbcDisableContactless: 'like CbcBlockCard',
    CashbackDisableMagstripe: 'like CbcBlockCard',
    CbcEnrollForInAppChallenges: 'sent in the background',
    CbcSetRetailerFavourite: 'a switch: every press counts',
    CbcSetCardHolderMarketing: 'a switch: every press counts',
    CbcGenerateTimeBasedSecret: 'changes nothing',
  },
);
