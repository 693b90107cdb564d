/*
 * Tests the billing preference and the meter reading reminders through the whole app against a
 * sandbox server. Each test compares the chosen radio row or the text on the screen with the
 * preferences that the sandbox holds for its first customer. The cases turn on timing: failed and
 * held requests, changes made elsewhere, a server that lags behind and a double press.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { preferences } from '@sandbox/settings/data';
import { RootNavigation } from '@/core/navigation';

const app = testApp();
const { sandbox } = app;
/**
 * Looks the record up at each call, so it reflects what the server holds now. Tests also write to
 * it to set a starting point or to imitate a change made elsewhere.
 */
const stored = () => preferences(sandbox.world, sandbox.world.customers[0]!);
const isChosen = (element: HTMLElement) => element.getAttribute('aria-checked') === 'true';
const choice = async (text: string) =>
  (await screen.findByText(text)).closest<HTMLElement>('[role="radio"]')!;
const choose = async (text: string) => {
  const row = await choice(text);
  await act(async () => fireEvent.click(row));
};

test('bills by post: nothing is saved before "Done", a failure keeps the choice, and the success names it', async () => {
  await app.open();
  await app.go('BillingPreferences');
  expect(isChosen(await choice('Paperless bills'))).toBe(true);
  await choose('Paper bills £4/bill');
  expect(stored().hasPaperlessBills).toBe(true);

  // Fails once only, so the second press of "Done" gets through with the choice that was kept.
  sandbox.faults.add({ operation: 'BillingCommunicationPreference', kind: 'error', times: 1 });
  await app.press('billing-preference-submit');
  await screen.findByText('We’re having some trouble. Please try again later.');
  await act(async () => fireEvent.click(screen.getByText('Ok')));
  expect(isChosen(await choice('Paper bills £4/bill'))).toBe(true);

  await app.press('billing-preference-submit');
  expect((await screen.findByText(/next bill by post\.$/)).getAttribute('role')).toBe('alert');
  expect(stored().hasPaperlessBills).toBe(false);
  const [event] = await app.events('billing_preference_confirmed');
  expect(event!.data).toMatchObject({ delivery_method: 'BILLING_COMMUNICATION_PREFERENCE_PRINT' });
  await app.press('updated-preferences-done');
  expect(app.route()).toBe('Settings');
});

test('a choice that couldn’t be saved isn’t shown as the customer’s at the next visit', async () => {
  stored().hasPaperlessBills = false;
  await app.open();
  await app.go('BillingPreferences');
  await choose('Paperless bills');
  sandbox.faults.add({ operation: 'BillingCommunicationPreference', kind: 'drop', times: 1 });
  await app.press('billing-preference-submit');
  await app.pressText('Ok');
  // Leaving the screen discards the tapped choice. The next visit has to start from the account,
  // which still has paper bills.
  await app.goBack();
  await app.go('BillingPreferences');
  expect(isChosen(await choice('Paper bills £4/bill'))).toBe(true);
});

test('a preference that was changed elsewhere shows at the next visit', async () => {
  await app.open();
  await app.go('BillingPreferences');
  expect(isChosen(await choice('Paperless bills'))).toBe(true);
  await app.goBack();
  // Changes the account behind the app's back while the form is closed. The earlier answer may
  // show first at the next visit, hence the waitFor below.
  stored().hasPaperlessBills = false;
  await app.go('BillingPreferences');
  const paper = await choice('Paper bills £4/bill');
  await waitFor(() => expect(isChosen(paper)).toBe(true));
});

test('new preferences are shown although the server is a few seconds behind', async () => {
  // Imitates the lag: reads keep returning the old values and writes vanish. The empty setters are
  // needed, since assigning to a property that has only a getter throws in strict mode.
  Object.defineProperties(stored(), {
    hasPaperlessBills: { get: () => true, set() {} },
    readingReminders: { get: () => ({ period: 3, disableReminder: false }), set() {} },
  });
  await app.open();
  await app.go('BillingPreferences');
  await choose('Paper bills £4/bill');
  await app.press('billing-preference-submit');
  await app.press('updated-preferences-done');
  await app.go('BillingPreferences');
  // Lets the refresh bring the old value, paperless, before the check. The saved choice must still
  // win over it.
  await settled();
  expect(isChosen(await choice('Paper bills £4/bill'))).toBe(true);

  await app.go('AccountSettings');
  await app.go('MeterReadingReminders');
  await choose('Every month');
  await waitFor(() => expect(app.route()).toBe('AccountSettings'));
  await settled();
  screen.getByText('Every month');
});

test('a customer who changes the tab while a choice is saved sees the confirmation at their return', async () => {
  await app.open();
  await app.go('BillingPreferences');
  await choose('Paper bills £4/bill');
  // Holds the save so that the tab can change while it is under way.
  const letGo = sandbox.faults.hold('BillingCommunicationPreference');
  await app.press('billing-preference-submit');
  await act(async () => RootNavigation.openTab('Home'));
  letGo();
  // The event is tracked when the change is done, so from here on the route check shows that
  // finishing didn't pull the customer out of the Home tab.
  await app.events('billing_preference_confirmed');
  expect(app.route()).toBe('Dashboard');
  await act(async () => RootNavigation.openTab('More'));
  await screen.findByText(/next bill by post\.$/);
});

test('reading reminders: a double press sends one change, and the account settings show it', async () => {
  stored().readingReminders = { period: 3, disableReminder: false };
  await app.open();
  await app.go('AccountSettings');
  await screen.findByText('Every three months');
  await app.go('MeterReadingReminders');
  const off = await choice('Disable reminders');
  // Nothing is awaited between the two clicks, so the second comes while the first change is still
  // under way.
  await act(async () => {
    fireEvent.click(off);
    fireEvent.click(off);
  });
  await screen.findByText('Email preferences updated');
  expect(sandbox.log.list().filter(({ name }) => name.startsWith('UpdateMeterReading'))).toHaveLength(1);
  // Disabling keeps the period of 3 and only sets the flag.
  expect(stored().readingReminders).toEqual({ period: 3, disableReminder: true });
  await waitFor(() => expect(app.route()).toBe('AccountSettings'));
  await screen.findByText('Disabled');
});
