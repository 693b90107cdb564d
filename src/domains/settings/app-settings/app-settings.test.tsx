/*
 * Drives the app settings screen through the whole app, with a simulated phone on one side and a
 * sandbox server on the other. Each test opens the screen with openSettings, presses rows found by
 * their visible text, and then compares what the switch shows with what the store or the sandbox
 * account holds. Server trouble is arranged by operation name through sandbox.faults, as an error,
 * a lost response or a held request. A fault or a new phone state has to be in place before the
 * press or visit that is meant to run into it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { pushSettings } from '@sandbox/settings/data';
import { phone, type PhoneState } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import {
  secureAccessAtom,
  SecureAccessType,
  type SecureAccessState,
} from '@/core/session/state/appPreferences';
import { cardAlertChange } from './cardAlertChange';

const app = testApp();
const { sandbox } = app;
const [alex] = sandbox.world.customers;

/**
 * Sets the phone's state before the app opens, so the first render already sees it. It resolves
 * once "Secure ID" is on the page, but the card alerts may still be loading then, so they need a
 * search that waits.
 */
async function openSettings(state: Partial<PhoneState> = {}) {
  phone.set(state);
  // Otherwise the invitation to lock the app would open.
  store.set(secureAccessAtom, { enabled: false });
  await app.open();
  await app.go('AppSettings');
  await screen.findByText('Secure ID');
}

// Finds the switch by its title, since a search by role takes long.
const findSwitch = (title: string) =>
  waitFor(() => {
    // The title is a text inside the row, so the search climbs to the nearest ancestor that is a
    // switch. Both a missing title and a missing switch throw, which makes waitFor try again.
    const row = screen.getByText(title).closest<HTMLElement>('[role="switch"]');
    if (!row) throw new Error(`"${title}" has no switch`);
    return row;
  });
const isOn = (element: HTMLElement) => element.getAttribute('aria-checked') === 'true';
const isDisabled = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';
/**
 * The async act lets the updates that follow directly from the click finish. Slower work, such as
 * a request, can still be under way afterwards, so tests wait for its effect separately.
 */
const press = (element: HTMLElement) => act(async () => fireEvent.click(element));
const pressButton = async (label: string) => press(await screen.findByText(label));

describe('Secure ID', () => {
  const isEnabled = () => store.get(secureAccessAtom).enabled;

  test('turns on after the phone’s unlock prompt, and off after a question and the prompt', async () => {
    // With the prompt refused, the first press must end in the explanation and leave the store
    // unchanged.
    await openSettings({ deviceLock: 'fingerprint', devicePrompt: 'refused' });
    await screen.findByText('Use fingerprint to log in');
    const row = await findSwitch('Secure ID');
    await press(row);
    await screen.findByText(/Can only turn secure access ON/);
    await pressButton('OK');
    expect(isEnabled()).toBe(false);

    phone.set({ devicePrompt: 'accepted' });
    await press(row);
    await waitFor(() => expect(isOn(row)).toBe(true));

    // Turning it off has two gates. Cancel stops at the question, a cancelled prompt stops after
    // "Disable", and only "Disable" with an accepted prompt switches it off.
    await press(row);
    await pressButton('Cancel');
    expect(isEnabled()).toBe(true);
    phone.set({ devicePrompt: 'cancelled' });
    await press(row);
    await pressButton('Disable');
    expect(isEnabled()).toBe(true);
    phone.set({ devicePrompt: 'accepted' });
    await press(row);
    await pressButton('Disable');
    await waitFor(() => expect(isOn(row)).toBe(false));
  });

  // Each row holds the state, the expected text and whether the switch is disabled. It is
  // configured that disables the switch, not a missing type: with type null the text is the same
  // in both cases, but the switch is disabled only when configured is false.
  test.each<[Partial<SecureAccessState>, string, boolean]>([
    [{ configured: false, type: null }, 'Please configure your system PIN first', true],
    [{ configured: false, type: SecureAccessType.FACE_ID }, 'Please configure your Face ID first', true],
    [{ configured: true, type: null }, 'Please configure your system PIN first', false],
    [{ configured: true, type: SecureAccessType.TOUCH_ID }, 'Use Touch ID to log in', false],
  ])('%j reads "%s"', async (state, text, disabled) => {
    await openSettings();
    // The state changes while the screen is open, so this also shows that the row follows the
    // store. The act makes the new text available to the getByText that comes next, which doesn't
    // wait.
    act(() => store.set(secureAccessAtom, state));
    screen.getByText(text);
    expect(isDisabled(await findSwitch('Secure ID'))).toBe(disabled);
  });
});

describe('Push notifications', () => {
  const findAlerts = () => findSwitch('Push notifications');
  // Reads the account in the sandbox, not what the app shows. Undefined means that no choice was
  // ever stored, which the tests tell apart from false, the result of turning the alerts off.
  const preference = () => pushSettings(sandbox.world, alex!).preferences?.enabled;

  test.each(['denied', 'blocked'] as const)(
    'with the permission %s, a row opens the phone’s settings',
    async (notifications) => {
      await openSettings({ notifications });
      expect(isDisabled(await findAlerts())).toBe(true);
      await press(screen.getByText(/^Push notifications are currently disabled/));
      expect(phone.state.opened).toEqual(['settings']);
    },
  );

  test('a phone without notifications doesn’t show the setting', async () => {
    await openSettings({ notifications: 'unavailable' });
    await waitFor(() => expect(screen.queryByText(/^Push notifications/)).toBeNull());
  });

  test('until the choice has loaded, the alerts aren’t shown as off', async () => {
    pushSettings(sandbox.world, alex!).preferences = { enabled: true, changedAt: '' };
    const operation = 'GetCbcAccountForCashbackCardPushNotifications';
    // Only the first request fails, so the retry gets as far as the hold that is set up below.
    sandbox.faults.add({ operation, kind: 'error', times: 1 });
    await openSettings({ notifications: 'granted' });
    const tryAgain = await screen.findByText(/^We couldn't check whether your card alerts are on/);
    const letGo = sandbox.faults.hold(operation);
    await press(tryAgain);
    // While the retry is held, the title is there without a switch around it. A switch here would
    // read as off although the account has the alerts on.
    expect(screen.getByText('Push notifications').closest('[role=switch]')).toBeNull();
    letGo();
    expect(isOn(await findAlerts())).toBe(true);
  });

  test('the one-time code is requested after "Try again", and not at each visit', async () => {
    pushSettings(sandbox.world, alex!).preferences = { enabled: true, changedAt: '' };
    const operation = 'GetCbcAccountForCashbackCardPushNotifications';
    // Without a count the fault stays in force until it is cleared, so the second visit fails like
    // the first.
    sandbox.faults.add({ operation, kind: 'error', message: 'SCA is required' });
    await openSettings({ notifications: 'granted' });
    const tryAgain = () => app.pressText(/^We couldn't check whether your card alerts are on/);
    await tryAgain();
    await screen.findByTestId('otp-request-screen');
    // Screens further down can have a "Close" of their own, so the last one in the document is
    // taken, which belongs to the screen that opened last.
    await press(screen.getAllByLabelText('Close').at(-1)!);
    expect(app.route()).toBe('Dashboard');

    await app.press('navigation-tab-More');
    await settled();
    // The query has failed again by now, yet the route is still the settings. Only a press on "Try
    // again" may lead to the code.
    expect(app.route()).toBe('AppSettings');

    await tryAgain();
    await app.press('otp-request-submit');
    await screen.findByTestId('otp-verify-input');
    // The fault has to go before the code is submitted, or the query that follows would fail once
    // more.
    sandbox.faults.clear();
    // The first element of the match is the whole match, here the six digits in a row.
    const [code] = /\d{6}/.exec(oneTimeCodes(sandbox.world).textMessages[0]!.text)!;
    await app.type('otp-verify-input', code);
    await app.press('otp-verify-submit');
    expect(isOn(await findAlerts())).toBe(true);
  });

  test('the account stores the choice', async () => {
    await openSettings({ notifications: 'granted', pushToken: 'phone-7' });
    const alerts = await findAlerts();
    expect(isOn(alerts)).toBe(false);
    await press(alerts);
    await waitFor(() => expect(preference()).toBe(true));
    // Turning the alerts on also registers the phone: send starts the registration before it asks
    // the account to enable them.
    expect(pushSettings(sandbox.world, alex!).tokens).toContain('phone-7');
    await app.goBack();
    await app.go('AppSettings');
    await waitFor(async () => expect(isOn(await findAlerts())).toBe(true));
    await press(await findAlerts());
    await waitFor(() => expect(preference()).toBe(false));
    expect(isOn(await findAlerts())).toBe(false);

    await app.goBack();
    // The cashback wallet can turn the alerts on too.
    pushSettings(sandbox.world, alex!).preferences = { enabled: true, changedAt: '' };
    await app.go('AppSettings');
    // The answer from the last visit can show until the refresh on focus is done, so the check is
    // repeated.
    await waitFor(async () => expect(isOn(await findAlerts())).toBe(true));
  });

  test('alerts that were turned on stay on if only the response was lost', async () => {
    await openSettings({ notifications: 'granted' });
    // The account carries out the change and only the answer goes missing. The check in
    // cardAlertChange then finds the wanted value on the server, so the change counts as done and
    // no dialog opens.
    sandbox.faults.add({ operation: 'EnableAccountPushNotifications', kind: 'lost', times: 1 });
    const alerts = await findAlerts();
    await press(alerts);
    await app.goBack();
    await app.go('AppSettings');
    await waitFor(async () => expect(isOn(await findAlerts())).toBe(true));
    expect(document.querySelector('dialog')).toBeNull();
  });

  test('a push token that comes after the log-out turns nothing on for the next customer', async () => {
    const next = sandbox.world.customers[1]!;
    await openSettings({ notifications: 'granted', pushToken: 'phone-7' });
    await findAlerts();
    // Nothing is awaited between the three steps, so the change is still waiting for the phone's
    // token when the session ends and the next customer logs in.
    await act(async () => {
      void cardAlertChange.run('customer', { isOn: true });
      void logout();
      logIn(sandbox, next);
    });
    // The late token must have had its chance to do harm before the two accounts are checked, or
    // the test would pass too early.
    await settled();
    expect(preference()).toBeUndefined();
    expect(pushSettings(sandbox.world, next).preferences).toBeUndefined();
  });

  test('a customer whose phone can’t be registered for the alerts reads so', async () => {
    await openSettings({ notifications: 'granted' });
    // A failed registration makes registerPhone resolve to false instead of throwing. The
    // account's choice is therefore stored, and the customer gets a message while the switch stays
    // on.
    sandbox.faults.add({ operation: 'RegisterPushNotificationsToken', kind: 'error' });
    await press(await findAlerts());
    await screen.findByText(/^We couldn't set up card alerts on this phone/);
    await pressButton('Ok');
    expect(isOn(await findAlerts())).toBe(true);
    expect(preference()).toBe(true);
  });

  test.each([
    [
      'the account refuses',
      () => sandbox.faults.add({ operation: 'EnableAccountPushNotifications', kind: 'error' }),
    ],
    ['the phone has no token', () => phone.set({ pushToken: '' })],
  ])('the switch turns on at once, and off again if %s', async (_, spoil) => {
    await openSettings({ notifications: 'granted' });
    // The fault comes after the screen has opened, so the setting loads as usual and only the
    // change fails.
    spoil();
    const alerts = await findAlerts();
    const seen: boolean[] = [];
    // The switch may be on too briefly for repeated checks to catch it, so the observer notes each
    // change of the attribute. Expecting exactly true and then false also rules out any further
    // flicker.
    const watch = new MutationObserver(() => seen.push(isOn(alerts)));
    watch.observe(alerts, { attributeFilter: ['aria-checked'] });
    await press(alerts);
    await waitFor(() => expect(seen).toEqual([true, false]));
    watch.disconnect();
    await screen.findByText(/^We couldn't change your card alerts/);
    await pressButton('Ok');
    expect(preference()).toBeUndefined();
  });
});
