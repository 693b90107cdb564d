/*
 * Tests the password change in the running app against a sandbox server, and the rules behind it
 * directly. fill opens the screen, enters its values in field order and submits, while enter
 * replaces a single field afterwards. Faults in the sandbox lose or delay responses, and the
 * request log shows what was sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { contactData } from '@sandbox/identity/contact';
import { logout } from '@/core/session/logout';
import { checkPassword, passwordSchema } from './passwordRules';

const app = testApp();
const { sandbox } = app;
/**
 * The order matters: a value's position in fill picks the field with the same index, so
 * fill('wrong', 'Larkspur7', 'Larkspur7') starts with the current password.
 */
const passwords = ['current', 'new', 'repeated'] as const;

const enter = async (place: number, value: string) => {
  const input = await screen.findByTestId(`password-update-${passwords[place]}-password-field`);
  await act(async () => fireEvent.change(input, { target: { value } }));
};

async function fill(...values: string[]) {
  await app.open();
  await app.go('SettingsPassword');
  for (const [place, value] of values.entries()) await enter(place, value);
  await app.press('password-update-submit-button');
}

test.each([
  ['wrong', 'Your current password is incorrect. Please check and try again.', undefined],
  ['sandbox', /^We don’t know whether it was saved/, 'drop'],
])('a failed change with the current password "%s" says %s', async (current, message, kind) => {
  // The first row needs no fault, since the server refuses the wrong password itself. In the
  // second the password is right but the connection is dropped, so the app can't tell whether the
  // change was saved.
  if (kind) sandbox.faults.add({ operation: 'ChangePassword', kind });
  await fill(current, 'Larkspur7', 'Larkspur7');
  await screen.findByText(message);
  // A single logged request shows that the app doesn't send the change again after either failure.
  expect(sandbox.log.list().filter(({ name }) => name === 'ChangePassword')).toHaveLength(1);
  expect(screen.getByTestId<HTMLInputElement>('password-update-new-password-field').value).toBe('Larkspur7');
});

test('a new password is saved, and its screen closes', async () => {
  await fill('wrong', 'Larkspur7', 'Larkspur7');
  await app.pressText('Ok');
  // The failed attempt left the new password and its repetition in place, so replacing the current
  // one is enough.
  await enter(0, 'sandbox');
  // The repetition is checked again when the new password changes.
  await enter(1, 'Larkspur8');
  await screen.findByText('Password does not match');
  await enter(1, 'Larkspur7');
  await waitFor(() => expect(screen.queryByText('Password does not match')).toBeNull());
  await app.press('password-update-submit-button');
  await screen.findByText('Your password has been updated.');
  expect(contactData(sandbox.world, sandbox.world.customers[0]!).password).toBe('Larkspur7');
  await waitFor(() => expect(app.route()).not.toBe('SettingsPassword'));
});

test('a new password whose response is awaited at the log-out isn’t tried for the next customer', async () => {
  // This hold is never released, so the change is still waiting for its response when the customer
  // logs out.
  sandbox.faults.hold('ChangePassword');
  const letGo = sandbox.faults.hold('/validate/credentials');
  await fill('sandbox', 'Larkspur7', 'Larkspur7');
  await act(logout);
  // A different customer is logged in by now. A leftover check of the first customer's new
  // password would run in the wrong session.
  await act(async () => logIn(sandbox, sandbox.world.customers[1]));
  letGo();
  await settled();
  // An empty list shows that the new password wasn't tried against the credentials check, even
  // after time to settle.
  expect(sandbox.log.list().filter(({ name }) => name === '/validate/credentials')).toEqual([]);
});

// Each row gives a password and the rules it meets, in the order in which checkPassword lists
// them. "Abcdefgh" has exactly 8 characters and lacks just the number, while "1234567" is one
// character short and has no letters.
test.each([
  ['', []],
  ['Abcdefgh', ['Minimum 8 characters', 'At least 1 uppercase character', 'At least 1 lowercase character']],
  ['1234567', ['At least 1 number']],
])('"%s" meets %j', (password, met) => {
  expect(checkPassword(password).flatMap(({ text, isMet }) => (isMet ? [text] : []))).toEqual(met);
});

test('the repetition is checked even if other fields have errors', () => {
  // All three fields are wrong at once: the current password is empty, "abc" breaks the rules for
  // a new one, and "abd" differs from it.
  const given = { currentPassword: '', newPassword: 'abc', newPasswordRepeated: 'abd' };
  const messages = passwordSchema.safeParse(given).error?.issues.map(({ message }) => message);
  // The middle message is empty, as the screen's list already shows which rules for the new
  // password are unmet.
  expect(messages).toEqual(['Please provide your current password', '', 'Password does not match']);
});
