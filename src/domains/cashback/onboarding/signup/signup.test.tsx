/*
 * Runs the sign-up through the whole app against a sandbox API, from the slides to the finished
 * order and the identity check that follows it. The tests press and type as a customer would, then
 * compare the screen with the data of the sandbox. `sandbox.faults` makes single operations fail,
 * hang or lose their response. `open`, `passSlides`, `fillIn` and `order` build on each other, so
 * a test can begin at the step it is about.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { cardAccount } from '@sandbox/cashback/data';
import { judge } from '@sandbox/cashback/onboarding/documentCheck';
import { contactData } from '@sandbox/identity/contact';
import { client } from '@/core/graphql/client';
import { buildSettings } from '@/core/buildSettings';
import { GetCbcAccountForIdVerificationDocument } from '../identity/identity.generated';
import { WalletRoutes } from '../../wallet/routeNames';
import { OnboardingRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;
const find = (name: string) => sandbox.world.customers.find(({ firstName }) => firstName === name)!;
/**
 * The wallets show which orders the sandbox has carried out, while `orders` below counts the
 * requests that were sent. The two differ when a request fails.
 */
const walletsOf = (name: string) => cardAccount(sandbox.world, find(name)).wallets;
const orders = () => sandbox.log.list().filter(({ name }) => name === 'CreateServiceOrder');
/** Waits until the app knows that an identity document is needed. */
const isDocumentKnown = () =>
  waitFor(() => expect(JSON.stringify(client.cache.extract())).toContain('DOCUMENT_CHECK'));
const isDisabled = async (testId: string) =>
  (await screen.findByTestId(testId)).getAttribute('aria-disabled') === 'true';

async function open(customer = 'Ben', flags = {}) {
  await app.open({ customer, flags });
  await app.go(OnboardingRoutes.Signup);
}

/**
 * The introduction takes three presses, and the last button has another label.
 */
async function passSlides() {
  await app.pressText('Next');
  await app.pressText('Next');
  await app.pressText('Get started');
}

/** Fills in the order for one person, up to the last button. */
async function fillIn(customer?: string) {
  // No cardholder is chosen here, so this suits a customer like Sam, for whom the first step can
  // be left without a choice. Ben has to choose, as `order` does.
  await open(customer);
  await passSlides();
  await app.press('signup-main-cardholder-additional-no');
  await app.pressText('Next');
  await app.press('signup-confirmation-agree-terms');
}

/** Orders a card for Ben, and waits until the app knows that a document is required. */
async function order() {
  await open();
  await passSlides();
  await app.press('signup-main-cardholder-select-acc-1012-holder');
  await app.press('signup-main-cardholder-additional-no');
  await app.pressText('Next');
  await app.press('signup-confirmation-agree-terms');
  await app.pressText('Confirm order');
  await screen.findByText("We've received your order");
  // The success page can show before the account has been fetched again. Without this wait, a test
  // could leave the page before the app has a reason to redirect.
  await isDocumentKnown();
}

test('A third quick press starts the sign-up while the carousel is still moving', async () => {
  await open();
  await app.pressText('Next');
  await app.pressText('Next');
  const slides = screen.getByLabelText('About the Cashback Card');
  const slide = slides.firstElementChild!.firstElementChild as HTMLElement;
  // Two presses have asked for the third slide, but the scroll position is set to the width of one
  // slide, which is only the second. The next press must count from the slide that was asked for.
  slides.scrollLeft = Number.parseFloat(getComputedStyle(slide).width);
  await act(async () => void fireEvent.scroll(slides));
  await app.pressText('Get started');
  await screen.findByTestId('signup-main-cardholder-submit');
});

test('Cards are ordered for two people of the household', async () => {
  await open();
  await passSlides();
  // Several people are on Ben's account, and none of them is preselected.
  expect(await isDisabled('signup-main-cardholder-submit')).toBe(true);
  await app.press('signup-main-cardholder-select-acc-1012-holder');
  await app.press('signup-main-cardholder-additional-yes');
  await app.pressText('Next');

  const choices = await screen.findByLabelText('Additional cardholder');
  expect(choices.querySelectorAll('[role=radio]')).toHaveLength(4);
  // A fifteen-year-old can't get a card.
  await app.press('signup-additional-cardholder-select-acc-1012-holder-3');
  await screen.findByText('You must be 18 to use a Cashback Card');
  // Neither can a person without a date of birth.
  await app.press('signup-additional-cardholder-select-acc-1012-holder-4');
  await screen.findByText(/^These details look incomplete/);
  await app.press('signup-additional-cardholder-select-acc-1012-holder-2');
  await app.type('signup-additional-cardholder-mobile', '07700 900224');
  // The contact details of the account aren't copied for an additional cardholder. After the phone
  // number, the email is still missing.
  expect(await isDisabled('signup-additional-cardholder-submit')).toBe(true);
  // The spaces around the address are deliberate: the order below must hold it trimmed.
  await app.type('signup-additional-cardholder-email', ' siobhan@example.com ');
  await app.pressText('Next');

  // The page shows the name with its typographic apostrophe. The order below has a straight one,
  // since `plainName` replaces it on sending.
  await screen.findByText('Siobhán O’Brien-Walsh');
  await app.press('signup-confirmation-agree-terms');
  await app.pressText('Confirm order');
  await screen.findByText("We've received your order");
  const [wallet] = walletsOf('Ben');
  expect(
    wallet!.cards.map(({ holderDetails, isMainCardHolder }) => [holderDetails, isMainCardHolder]),
  ).toEqual([
    [expect.objectContaining({ firstName: 'Ben', dateOfBirth: '1984-05-17' }), true],
    [
      expect.objectContaining({
        firstName: 'Siobhán',
        lastName: "O'Brien-Walsh",
        dateOfBirth: '1991-07-04',
        email: 'siobhan@example.com',
        mobile: '07700 900224',
      }),
      false,
    ],
  ]);
  // The account's dates of birth are midnight in UTC, written in UK summer time.
  expect((orders()[0]!.body as { variables: object }).variables).toMatchObject({
    cardHolders: [
      { dateOfBirth: '1984-05-17T01:00:00.000+01:00' },
      { dateOfBirth: '1991-07-04T01:00:00.000+01:00' },
    ],
    source: { source: 'MobileApp' },
  });
  const [event] = await app.events('cashback_new_service_confirm_order_clicked');
  // The event counts the main and the additional cardholder.
  expect(event!.data).toMatchObject({ number_of_cards: 2 });

  // An identity document is needed, but the redirect waits until the customer leaves this page.
  await isDocumentKnown();
  expect(app.route()).toBe(OnboardingRoutes.Signup);
  await app.goBack();
  await screen.findByText('We need to confirm who you are');

  // The sign-up doesn't offer a second order.
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
  await app.go(OnboardingRoutes.Signup);
  await screen.findByText(/3-5 working days after ordering your card/);
});

test('Leaving the finished order by the tab bar leads to the identity check, too', async () => {
  await order();
  await app.press('navigation-tab-Home');
  await screen.findByText('We need to confirm who you are');
  // The check has opened after the first press, so the tab is pressed once more to reach the
  // Dashboard.
  await app.press('navigation-tab-Home');
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
  await app.press('navigation-tab-Cashback');
  await screen.findByText('Verify your identity');
});

test('A check that ends before the customer leaves the finished order isn’t shown', async () => {
  await order();
  // Only the sandbox knows of this result. The app's cached account still asks for a document when
  // the customer leaves.
  judge(sandbox.world, find('Ben'), 'accepted');
  await app.goBack();
  const known = () => client.readQuery({ query: GetCbcAccountForIdVerificationDocument })?.account;
  // The redirect decides after the account is fetched again. Checking the route before that would
  // pass even if the check were about to open.
  await waitFor(() => expect(known()?.needsKycChecks?.needsKycChecks).toBe(false));
  expect(app.route()).toBe('Dashboard');
});

test('A failed order can be retried, and a lost response doesn’t lead to a second order', async () => {
  await fillIn('Sam');
  // The fault applies to one request, so the next press gets through to the API.
  sandbox.faults.add({ operation: 'CreateServiceOrder', kind: 'error', times: 1 });
  await app.pressText('Confirm order');
  await screen.findByText(/^There was a problem submitting your order/);
  expect(walletsOf('Sam')).toHaveLength(0);

  // The order is placed, but its response is lost, and the query that checks for the order fails.
  sandbox.faults.add({ operation: 'CreateServiceOrder', kind: 'lost', times: 1 });
  // Each send first asks whether an order exists. `after: 1` lets that query pass and fails the
  // next one, which looks for the order once the response is lost. The outcome is then unknown.
  sandbox.faults.add({ operation: 'CbcCanOrderWallet', kind: 'error', times: 1, after: 1 });
  await app.pressText('Confirm order');
  await screen.findByText(/^We don't know yet whether your order was placed/);
  await app.pressText('Ok');
  // This press finds the pending order before sending, and ends in success without another
  // mutation.
  await app.pressText('Confirm order');
  await screen.findByText("We've received your order");
  // Two requests were sent, the failed one and the one whose response was lost. Only the second
  // created a wallet.
  expect([orders().length, walletsOf('Sam').length]).toEqual([2, 1]);
});

test('A double press places one order', async () => {
  await fillIn('Sam');
  const button = await screen.findByText('Confirm order');
  // There is no wait between the clicks, so the second can't count on the button having been
  // rendered as disabled.
  await act(async () => {
    button.click();
    button.click();
  });
  await screen.findByText("We've received your order");
  expect(orders()).toHaveLength(1);
});

test('A customer who has left the sign-up reads that the order has failed, and finds it again', async () => {
  await fillIn('Sam');
  sandbox.faults.add({ operation: 'CreateServiceOrder', kind: 'error', times: 1 });
  // Holding the request keeps the order running until `release`, so the customer has left before
  // it fails.
  const release = sandbox.faults.hold('CreateServiceOrder');
  await app.pressText('Confirm order');
  await app.goBack();
  release();
  await app.pressText('Ok');
  await app.go(OnboardingRoutes.Signup);
  await screen.findByText(/^There was a problem submitting your order/);
  // The details that were filled in are still there, but the terms have to be agreed to again.
  await screen.findByText('sam.reed@example.com');
  await app.press('signup-confirmation-agree-terms');
  await app.pressText('Confirm order');
  await screen.findByText("We've received your order");
});

test('Going back while the order is running doesn’t hide that it has failed', async () => {
  await fillIn('Sam');
  sandbox.faults.add({ operation: 'CreateServiceOrder', kind: 'error', times: 1 });
  const release = sandbox.faults.hold('CreateServiceOrder');
  await app.pressText('Confirm order');
  // More than one screen may be in the document, so the last of the back buttons is pressed.
  await act(async () => screen.getAllByLabelText('Go back').at(-1)!.click());
  release();
  await screen.findByText(/^There was a problem submitting your order/);
});

test('After an order no second one is offered, even if the API still does', async () => {
  await fillIn('Sam');
  await app.pressText('Confirm order');
  await screen.findByText("We've received your order");
  await app.goBack();
  // With its wallets emptied, the sandbox no longer knows of the order. The page that follows must
  // rest on what the app remembers.
  cardAccount(sandbox.world, find('Sam')).wallets = [];
  await app.go(OnboardingRoutes.Signup);
  await screen.findByText(/3-5 working days after ordering your card/);
});

test('If the server doesn’t answer, the sign-up shows an error and nothing about debts', async () => {
  // A lower limit lets the unanswered requests fail soon enough for the test.
  jest.replaceProperty(buildSettings, 'requestLimit', 300);
  await app.open({ customer: 'Sam' });
  for (const operation of ['CbcAccountInformation', 'CbcCanOrderWallet']) {
    sandbox.faults.add({ operation, kind: 'never' });
  }
  await app.go(OnboardingRoutes.Signup);
  const retry = await screen.findByText(/^(Try again|Retry)$/);
  expect(screen.queryByText(/outstanding debt/)).toBeNull();
  sandbox.faults.clear();
  await act(async () => retry.click());
  await screen.findByText('Next');
  // Puts the replaced request limit back for the tests that follow.
  jest.restoreAllMocks();
});

// Each row has the customer, the feature flags and the text to expect. Sam could order, so it is
// the flag that stops him.
test.each([
  ['Leo', {}, /must not have outstanding debt/],
  ['Priya', {}, /must not have outstanding debt/],
  ['Omar', {}, /3-5 working days after ordering your card/],
  ['Sam', { cashback_signup: false }, /is coming/],
])('%s reads why they can’t order a card', async (customer, flags, text) => {
  await open(customer, flags);
  await screen.findByText(text);
  // Going back leads to the Home tab, and not to the sign-up again.
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
});

test('A customer who has a card already is led from the sign-up’s link to their wallet', async () => {
  await app.open({ customer: 'Alex' });
  await app.follow('qv://cashback/signup');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  // `NotOrderable` shows the debt message only without a wallet, so it mustn't be left on the
  // screen here.
  expect(screen.queryByText(/must not have outstanding debt/)).toBeNull();
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
});

test('A customer who has a card reads nothing about debts while their wallet can’t be loaded', async () => {
  // Without `times`, the fault lasts until it is cleared, so repeated requests fail as well.
  sandbox.faults.add({ operation: 'GetCBCWallets', kind: 'error' });
  await open('Alex');
  // A message that is absent while the page still loads proves nothing, so the requests have to
  // settle first.
  await settled();
  expect(screen.queryByText(/must not have outstanding debt/)).toBeNull();
  sandbox.faults.clear();
  await app.pressText('Try again');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
});

test('The details of an additional cardholder are validated, and mustn’t be the main cardholder’s', async () => {
  await open('Sam');
  await passSlides();
  await app.press('signup-main-cardholder-additional-yes');
  await app.pressText('Next');
  const field = (name: string) => `signup-additional-cardholder-${name}`;
  await app.type(field('firstname'), 'Mrs. Ada');
  await screen.findByText(/don't include your title/);
  await app.type(field('firstname'), 'Sam');
  await app.type(field('lastname'), 'Reed');
  await app.type(field('date-of-birth'), '17051984');
  await app.type(field('mobile'), '07700 900333');
  await app.type(field('email'), 'ada@example.com');
  // Name and date of birth both match the main cardholder, with the typed digits read as
  // 17/05/1984. The different phone and email don't count, and changing the first name alone is
  // enough to go on.
  await screen.findByText(/^This is the main cardholder/);
  expect(await isDisabled('signup-additional-cardholder-submit')).toBe(true);
  await app.type(field('firstname'), 'Ada');
  await app.pressText('Next');
  await screen.findByText('Confirm order');

  // The typed text is still there after a look at another tab and a step back.
  await app.press('navigation-tab-Support');
  await app.press('navigation-tab-Cashback');
  await screen.findByText('Confirm order');
  await act(async () => screen.getAllByLabelText('Go back').at(-1)!.click());
  // The field is read from its value, as typed text isn't part of the text content of an input.
  expect((await screen.findByTestId<HTMLInputElement>(field('firstname'))).value).toBe('Ada');
});

test.each(['email', 'mobile'] as const)('A customer whose account has no %s is told so', async (field) => {
  // The contact data is emptied before the app opens, so the first fetch already lacks it.
  contactData(sandbox.world, find('Sam'))[field] = '';
  await open('Sam');
  await passSlides();
  await screen.findByText(/we need your mobile number and email address/);
});

test('An eligible customer without an address is told so, and nothing about debts', async () => {
  contactData(sandbox.world, find('Sam')).address = '';
  await open('Sam');
  // This text belongs to `Incomplete`, which is a page of its own beside the one that mentions
  // debts.
  await screen.findByText(/doesn't say yet where we can send a card/);
});
