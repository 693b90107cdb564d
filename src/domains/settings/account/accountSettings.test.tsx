/*
 * Opens the account settings in the test app and checks the text of their rows. The tests edit the
 * customer's record in the sandbox directly, as if it had changed elsewhere, and then leave and
 * return so that the screen asks again. A row's title, value and status are compared as one run of
 * text.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { contactData } from '@sandbox/identity/contact';
import { preferences } from '@sandbox/settings/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { store } from '@/core/state/store';

const app = testApp();
const { sandbox } = app;
/**
 * Looked up at each call, so that a test edits the record that the sandbox holds at that moment.
 */
const contact = () => contactData(sandbox.world, sandbox.world.customers[0]!);
/**
 * A row exists before its data does, so this waits for the loading text to go. The trim drops the
 * blank that keeps the height of an empty row.
 */
const textsOf = async (id: string) => {
  const row = await screen.findByTestId(id);
  await waitFor(() => expect(row.textContent).not.toContain('Loading...'));
  return row.textContent.trim();
};

async function open() {
  await app.open();
  await app.go('AccountSettings');
}

test.each([
  [undefined, 'Verified'],
  [{ address: 'new@example.com', isExpired: false }, 'Pending: new@example.com'],
  [{ address: 'new@example.com', isExpired: true }, 'Not verified'],
])('with the unconfirmed address %j, the status is "%s"', async (pendingEmail, status) => {
  // Undefined in the first case: no address is waiting, so the current one counts as verified.
  contact().pendingEmail = pendingEmail;
  await open();
  expect(await textsOf('account-settings-email-row')).toBe(`Email addressalex.morgan@example.com${status}`);
});

test('an address that was confirmed elsewhere is verified at the next visit', async () => {
  contact().pendingEmail = { address: 'new@example.com', isExpired: false };
  await open();
  await screen.findByText('Pending: new@example.com');
  await app.go('SettingsPassword');
  Object.assign(contact(), { email: 'new@example.com', pendingEmail: undefined });
  await app.goBack();
  await waitFor(async () =>
    expect(await textsOf('account-settings-email-row')).toBe('Email addressnew@example.comVerified'),
  );
});

test('details that changed outside the app are shown when the customer returns to it', async () => {
  await open();
  // Waits for content of the first visit. Without this, the new details could arrive with the
  // first load and the test would pass without a refresh.
  await screen.findByText('Disabled');
  // The record changes while the app is away, so it is the return that has to bring the new
  // details in.
  await act(async () => phone.set({ isAway: true }));
  Object.assign(contact(), { address: '1 New Street', landline: '01632 960888', email: 'new@example.com' });
  preferences(sandbox.world, sandbox.world.customers[0]!).readingReminders = {
    period: 3,
    disableReminder: false,
  };
  await act(async () => phone.set({ isAway: false }));
  for (const detail of ['1 New Street', '01632 960888', 'new@example.com', 'Every three months'])
    await screen.findByText(detail);
});

test('new contact details are shown although the server is a few seconds behind', async () => {
  phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
  store.set(secureAccessAtom, { configured: true, enabled: true });
  // Read before the property is replaced, as the getter below returns this old number. The empty
  // setters drop what the updates write, so the server goes on answering with the old details.
  const { landline } = contact();
  Object.defineProperties(contact(), {
    landline: { get: () => landline, set() {} },
    pendingEmail: { get: () => undefined, set() {} },
  });
  await open();
  await app.go('SettingsLandlineUpdate');
  await app.type('landline-update-landline-field', '01632 960999');
  await app.press('landline-update-submit-button');
  await screen.findByText('Your landline number has been updated.');
  await app.go('SettingsEmailUpdate');
  await app.type('email-update-email-field', 'new@example.com');
  await app.press('email-update-submit-button');
  await screen.findByText('Verification request sent');

  // Leaves and visits the settings again. The server still has the old details, so the new ones
  // can only come from what the app remembers of the changes.
  await app.go('AppSettings');
  await app.go('AccountSettings');
  await screen.findByText('Pending: new@example.com');
  expect(await textsOf('account-settings-landline-row')).toBe('Landline number01632 960999');
});

test('a detail that couldn’t be loaded doesn’t count as missing, and has a retry', async () => {
  // Both details really are empty here, which lets the test tell "couldn't be loaded" from "not
  // set" before and after the retry.
  Object.assign(contact(), { landline: '', address: '' });
  // Fails once, so the retry gets an answer.
  sandbox.faults.add({ operation: 'CorrespondenceDisplayAddress', kind: 'error', times: 1 });
  await open();
  expect(await textsOf('account-settings-landline-row')).toBe("Landline numberWe couldn't load this.");
  expect(screen.queryByText('Correspondence address not set')).toBeNull();
  await act(async () => fireEvent.click(screen.getByText('Try again')));
  await screen.findByText('Correspondence address not set');
  expect(await textsOf('account-settings-landline-row')).toBe('Landline number');
  // The mobile number comes from another query, which the fault doesn't touch. getByText throws if
  // the text is absent, so it checks this without an expect.
  within(screen.getByTestId('account-settings-mobile-row')).getByText('********123');
});
