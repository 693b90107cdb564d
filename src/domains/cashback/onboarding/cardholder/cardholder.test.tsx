/*
 * Tests the cardholder details and the contact forms through the whole app, against a sandbox that
 * plays the API. A test opens a route as one customer, types and presses as a user would, then
 * compares the screen with the sandbox's stored data. Faults make single requests fail, lose their
 * response or wait, which exercises the recovery paths of the change actions.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { findCard } from '@sandbox/cashback/data';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { phone } from '@/core/platform/phone-panel/phone';
import { CardsRoutes } from '../../cards/routeNames';
import { OnboardingRoutes } from '../routeNames';
import { TEST as MARKETING } from './MarketingPreference';

const app = testApp();
const { sandbox } = app;
/**
 * The second card in Jack's wallet, held by somebody else, so its details can be edited here.
 */
const noor = { walletId: 'w-1015', cardId: 'w-1015-card-2' };
/**
 * Looks the holder up afresh at each call, so an expectation sees what the sandbox stores at that
 * moment and not what the screen shows.
 */
const held = () => {
  const jack = sandbox.world.customers.find(({ firstName }) => firstName === 'Jack')!;
  return findCard(sandbox.world, jack, noor.cardId)!.holderDetails;
};
/**
 * Takes the first run of six digits from the first text message in the list. It throws if no
 * message has been sent, so a code must be requested beforehand.
 */
const latestCode = () => /\d{6}/.exec(oneTimeCodes(sandbox.world).textMessages[0]!.text)![0];
/**
 * Counts the logged requests by operation name, to show that something was sent once, twice or not
 * at all.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;

async function open(route: string = OnboardingRoutes.ViewCardholderDetails, card = noor) {
  await app.open({ customer: 'Jack' });
  await app.go(route, card);
}

/**
 * Needed after each arrival at a form, because losing focus locks it again.
 */
async function givePassword() {
  await app.type('password-verification-input', 'sandbox');
  await app.press('password-verification-submit');
}

test('A mobile number is added for a second cardholder, after the password and a code', async () => {
  await open();
  await screen.findByText('Noor Doyle');
  await app.press('cashback-cardholder-details-no-mobile');
  await givePassword();
  await app.pressText('Next');
  await screen.findByText('You must enter your mobile number.');
  await app.type('edit-mobile-input', '0770');
  await screen.findByText('Please enter a valid mobile number.');
  await app.type('edit-mobile-input', '07700 900998');
  await app.pressText('Next');

  await screen.findByText(/6-digit security code to 07700 900998/);
  await screen.findByText('Resend available in 2:00');
  // Makes sure that the code is wrong: it is 111111 unless that happens to be the real one, and
  // then 222222.
  await app.type('confirm-mobile-otp', latestCode() === '111111' ? '222222' : '111111');
  await app.pressText('Verify mobile number');
  await screen.findByText('The code you entered was incorrect.');
  // A rejected code must leave the stored number untouched.
  expect(held().mobile).toBe('');

  // The right code is accepted, but its response is lost, and later the card can't be loaded.
  sandbox.faults.add({ operation: 'CbcVerifyCardHolderMobile', kind: 'lost', times: 1 });
  await app.type('confirm-mobile-otp', latestCode());
  await app.pressText('Verify mobile number');
  await screen.findByText('Your mobile number has been updated.');
  sandbox.faults.add({ operation: 'CbcCard', kind: 'error' });
  await app.pressText('Finish');
  // With the card query failing, the number has to come from the cache.
  await screen.findByText('07700 900998');
  expect(held().mobile).toBe('07700 900998');
  const [event] = await app.events('cashback_card_cardholder_edit_mobile_success');
  expect(event!.contexts!.map(({ data }) => data)).toContainEqual({
    card_id: noor.cardId,
    is_primary: false,
  });
});

test('A number that the API stores in another format counts as saved if the response is lost', async () => {
  // Stores what is written but reads it back in international form: '07700 900998' loses its space
  // and then its leading 0, giving '+447700900998'. A plain comparison with the typed text would
  // fail, so this passes only if both sides are formatted first.
  let stored = '';
  Object.defineProperty(held(), 'mobile', {
    get: () => stored.replaceAll(' ', '').replace(/^0/, '+44'),
    set: (mobile: string) => {
      stored = mobile;
    },
  });
  await open(OnboardingRoutes.EditCardholderMobile);
  await givePassword();
  await app.type('edit-mobile-input', '07700 900998');
  await app.pressText('Next');
  // The number is saved but the answer is lost, which leaves the check against the fetched holder
  // to decide the outcome.
  sandbox.faults.add({ operation: 'CbcVerifyCardHolderMobile', kind: 'lost', times: 1 });
  await app.type('confirm-mobile-otp', latestCode());
  await app.pressText('Verify mobile number');
  await screen.findByText('Your mobile number has been updated.');
});

test('The form returns to the screen on which the app has asked for the number', async () => {
  // Gives the form a screen to go back to, other than the cardholder details.
  await open(CardsRoutes.WalletCards);
  await app.go(CardsRoutes.EditCardholderOnboardingModal, { walletId: noor.walletId });
  await screen.findByText('Noor, can we have your number?');
  await app.pressText('Add mobile number');
  await givePassword();
  await app.press('edit-mobile-dismiss');
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));
});

test('A look at another tab doesn’t restart the countdown to another code', async () => {
  await open(OnboardingRoutes.EditCardholderMobile);
  await givePassword();
  await app.type('edit-mobile-input', '07700 900998');
  await app.pressText('Next');
  await screen.findByText('Resend available in 2:00');
  await app.press('navigation-tab-Support');
  // Moves the clock while the app is away. The countdown then reads about 1:00 instead of 2:00,
  // and the pattern below allows some seconds for the test itself.
  act(() => phone.leaveFor(1));
  await app.press('navigation-tab-Cashback');
  // The visit to the other tab has locked the form, but the step and the countdown are kept.
  await givePassword();
  await screen.findByText(/^Resend available in (1:00|0:5\d)/);
  await screen.findByText(/6-digit security code to 07700 900998/);

  // The second absence uses up the rest of the two minutes, so the resend button appears.
  act(() => phone.leaveFor(1));
  await app.pressText('Resend code');
  await screen.findByText('Resend available in 2:00');
  expect(document.activeElement).toBe(screen.getByTestId('confirm-mobile-otp'));
  // One request from Next and one from Resend code; switching tabs must add none.
  expect(sent('CbcSetCardHolderMobile')).toBe(2);
});

test('A customer who leaves before the code is sent can correct the number after the return', async () => {
  await open();
  await app.press('cashback-cardholder-details-no-mobile');
  await givePassword();
  await app.type('edit-mobile-input', '07700 900989');
  // Keeps the request unanswered until letGo is called, so the customer can leave while it is
  // still running.
  const letGo = sandbox.faults.hold('CbcSetCardHolderMobile');
  await app.pressText('Next');
  await app.goBack();
  // The answer arrives with the form closed. Reopening it must lead to the code step for the same
  // number.
  letGo();
  await app.press('cashback-cardholder-details-no-mobile');
  await givePassword();
  await screen.findByText(/6-digit security code to 07700 900989/);
  await app.press('confirm-mobile-dismiss');
  // Leaving the code step returns to the form with the number filled in, ready to be corrected.
  expect((await screen.findByTestId<HTMLInputElement>('edit-mobile-input')).value).toBe('07700 900989');
});

test('An email address is changed, and a failure keeps the typed text', async () => {
  await open(OnboardingRoutes.EditCardholderEmail);
  await givePassword();
  // A function, because the field is looked up again after the failure and an element found
  // earlier might be stale.
  const field = () => screen.findByLabelText<HTMLInputElement>('Email Address');
  const input = await field();
  await act(async () => fireEvent.change(input, { target: { value: 'noor@example.com' } }));
  sandbox.faults.add({ operation: 'CbcSetCardHolderEmail', kind: 'error', times: 1 });
  await app.pressText('Next');
  // Retry only brings the form back; the request is sent by the Next that follows, which succeeds
  // because the fault applies once.
  await app.pressText('Retry');
  expect((await field()).value).toBe('noor@example.com');
  await app.pressText('Next');
  await screen.findByText('Your email address has been updated.');
  expect(held().email).toBe('noor@example.com');
  // Nothing but the dashboard lies beneath a form that was opened by its address.
  await app.pressText('Finish');
  await screen.findByText('Noor Doyle');
  expect(app.route()).toBe(OnboardingRoutes.ViewCardholderDetails);
});

test('The form asks for the password at each visit, also when a link opens it', async () => {
  await app.open({ customer: 'Jack' });
  await app.follow(`qv://cashback/wallet/${noor.walletId}/card/${noor.cardId}/cardholder/mobile`);
  await givePassword();
  await app.type('edit-mobile-input', '07700 900998');
  // Moving to another screen takes the focus from the form, which resets its unlocked state.
  await app.go('AppSettings');
  await app.go(OnboardingRoutes.EditCardholderMobile, noor);
  await screen.findByTestId('password-verification-input');
  expect(screen.queryByTestId('edit-mobile-input')).toBeNull();
  await givePassword();
  // The lock hides the form without losing the text typed before it.
  expect((await screen.findByTestId<HTMLInputElement>('edit-mobile-input')).value).toBe('07700 900998');
  expect(sent('CbcSetCardHolderMobile')).toBe(0);
});

test('The main cardholder is led to the account settings, also from a link', async () => {
  const jack = { walletId: 'w-1015', cardId: 'w-1015-card' };
  await open(OnboardingRoutes.EditCardholderEmail, jack);
  await screen.findByText(/^You can update your email address in the Account Settings/);
  await app.go(OnboardingRoutes.ViewCardholderDetails, jack);
  await app.press('cashback-cardholder-details-mobile');
  await screen.findByText(/^You can update your mobile number in the Account Settings/);
  // The switch is left out for the main cardholder.
  expect(screen.queryByTestId(MARKETING.TOGGLE)).toBeNull();
  await app.pressText('View account settings');
  await waitFor(() => expect(app.route()).toBe('AccountSettings'));
});

test('The second cardholder’s marketing preference changes, and changes back if it can’t be saved', async () => {
  await open();
  // Reads the attribute, so the result is the string 'true' or 'false', not a boolean.
  const isOn = async () => (await screen.findByTestId(MARKETING.TOGGLE)).getAttribute('aria-checked');
  expect(await isOn()).toBe('false');
  await app.press(MARKETING.TOGGLE);
  // Waits for the first change to be stored before adding the fault, so that the fault meets the
  // second one.
  await waitFor(() => expect(held().optedInToMarketing).toBe(true));
  sandbox.faults.add({ operation: 'CbcSetCardHolderMarketing', kind: 'error', times: 1 });
  await app.press(MARKETING.TOGGLE);
  await screen.findByText(/^We couldn't change your marketing preferences/);
  // The first press saved on, and the second asked for off and failed, so the switch must end at
  // on.
  await waitFor(async () => expect(await isOn()).toBe('true'));
});
