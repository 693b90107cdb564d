/*
 * Drives the e-mail address change through the running app against a sandbox server, and checks
 * the screen, the route, the request log and the sandbox's customer data. enter opens the form and
 * submits an address, givePassword answers the password screen that may follow, and sent lists the
 * change requests logged so far. Tests that need a particular state change the phone, the stored
 * settings or the customer's data before the step that reads it. The last test calls getGqlError
 * directly, without opening the app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { emails } from '@sandbox/emails/data';
import { contactData } from '@sandbox/identity/contact';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { getGqlError } from '@/components/actions';

const app = testApp();
const { sandbox } = app;
const field = () => screen.findByTestId<HTMLInputElement>('email-update-email-field');
const type = async (id: string, value: string) => {
  const input = await screen.findByTestId(id);
  await act(async () => fireEvent.change(input, { target: { value } }));
};
/**
 * Filtering by operation name keeps the app's other requests, such as the password check, out of
 * the counts.
 */
const sent = () => sandbox.log.list().filter(({ name }) => name === 'RequestEmailChange');

/**
 * Stops right after the press, without waiting for a particular screen, because what follows
 * depends on the test: the password screen or the phone's unlock prompt.
 */
async function enter(email: string) {
  await app.open();
  await app.go('SettingsEmailUpdate');
  await field();
  await type('email-update-email-field', email);
  await app.press('email-update-submit-button');
}

const givePassword = async () => {
  await type('password-verification-password-field', 'sandbox');
  await app.press('password-verification-submit-button');
};

test('leaving the password screen changes nothing, and the entry stays; the right password sends the link', async () => {
  await enter('new@example.com');
  await screen.findByText('Confirm change');
  // Leaving the password screen makes verifyIdentity resolve to false, so run isn't called and the
  // log stays empty.
  await app.goBack();
  expect((await field()).value).toBe('new@example.com');
  expect(sent()).toHaveLength(0);

  await app.press('email-update-submit-button');
  await givePassword();
  await screen.findByText('Verification request sent');
  expect(emails(sandbox.world).sent[0]).toMatchObject({ to: 'new@example.com' });
  // The address just sent now counts as the waiting one. The form is filled with it, and the equal
  // values switch the label to "Verify email".
  await app.press('navigation-back-button');
  expect((await screen.findByTestId('email-update-submit-button')).textContent).toBe('Verify email');
});

test('the password screen closes after the check, and a page that has opened in front of it stays', async () => {
  await enter('new@example.com');
  // Holding the password check leaves time to open another page from a link before the answer
  // arrives. letGo then releases it.
  const letGo = sandbox.faults.hold('/validate/credentials');
  await givePassword();
  await app.follow('qv://account/update-landline');
  letGo();
  await waitFor(() => expect(sent()).toHaveLength(1));
  // The change went through behind the landline page, which must stay in front. The confirmation
  // appears once the customer goes back.
  expect(app.route()).toBe('SettingsLandlineUpdate');
  await app.goBack();
  await screen.findByText('Verification request sent');
});

test('a form that a link opened in front of the password screen can ask for the password too', async () => {
  await enter('new@example.com');
  await screen.findByText('Confirm change');
  await app.follow('qv://account/update-landline');
  await type('landline-update-landline-field', '020 7946 0123');
  await app.press('landline-update-submit-button');
  // Back closes the password screen that the landline form opened, and so leads to that form. Had
  // its submit opened none, this step would have left the landline form instead.
  await app.goBack();
  expect(app.route()).toBe('SettingsLandlineUpdate');
});

test('a refusal shows the server’s message, and the entry stays', async () => {
  await enter('sam.reed@example.com');
  // The password is accepted here. The refusal comes afterwards, from the change request itself.
  await givePassword();
  await screen.findByText('This email address belongs to another account.');
  expect((await field()).value).toBe('sam.reed@example.com');
});

test('a broken unlock prompt leads to the password screen, and a refused one ends the change', async () => {
  phone.set({ deviceLock: 'fingerprint', devicePrompt: 'refused' });
  // With the app lock enabled, verifyIdentity tries the unlock prompt first. Otherwise it would go
  // straight to the password screen, and the prompt's outcome wouldn't matter.
  store.set(secureAccessAtom, { configured: true, enabled: true });
  await enter('new@example.com');
  await waitFor(() => expect(app.route()).toBe('SettingsEmailUpdate'));
  // Unlike a refusal, a broken prompt falls back to the password, so the same entry can now be
  // sent.
  phone.set({ devicePrompt: 'broken' });
  await app.press('email-update-submit-button');
  await givePassword();
  await waitFor(() => expect(sent()).toHaveLength(1));
});

test('the verification e-mail can be sent again, and the inbox opens', async () => {
  // The waiting address must be there before the screen opens, since resend does nothing without
  // one.
  contactData(sandbox.world, sandbox.world.customers[0]!).pendingEmail = {
    address: 'new@example.com',
    isExpired: false,
  };
  await app.open();
  await app.go('SettingsEmailVerificationSent');
  await act(async () => fireEvent.click(await screen.findByText('Open inbox')));
  expect(phone.state.opened).toEqual(['inbox']);
  await act(async () => fireEvent.click(screen.getByText("Didn't receive it? Click here to resend")));
  await screen.findByText('Verification email resent.');
  expect(sent()[0]).toMatchObject({ body: { variables: { email: 'new@example.com' } } });
});

test('an address that the customer has just confirmed in their inbox needs no verification', async () => {
  await enter('new@example.com');
  await givePassword();
  await app.pressText('Open inbox');
  // The app is away while the address gets confirmed, so it can learn of this only by refreshing
  // when it returns.
  await act(async () => phone.set({ isAway: true }));
  Object.assign(contactData(sandbox.world, sandbox.world.customers[0]!), {
    email: 'new@example.com',
    pendingEmail: undefined,
  });
  // After the refresh, the account's own address equals the one just requested. That request then
  // no longer counts as waiting, pendingEmail is empty, and the label returns to "Update email".
  await act(async () => phone.set({ isAway: false }));
  await app.press('navigation-back-button');
  const submit = await screen.findByTestId('email-update-submit-button');
  await waitFor(() => expect(submit.textContent).toBe('Update email'));
});

test('a new address in capital letters counts as confirmed although the server stores small ones', async () => {
  const alex = contactData(sandbox.world, sandbox.world.customers[0]!);
  await enter('New@Example.com');
  // The hold keeps back the response, not the change: the next lines wait until the sandbox has
  // stored the address, then rewrite it in small letters before the app gets its answer.
  const letGo = sandbox.faults.hold('RequestEmailChange');
  await givePassword();
  await waitFor(() => expect(alex.pendingEmail).toBeDefined());
  alex.pendingEmail = { address: 'new@example.com', isExpired: false };
  letGo();
  await screen.findByText('Verification request sent');
  Object.assign(alex, { email: 'new@example.com', pendingEmail: undefined });
  await app.go('AccountSettings');
  const row = await screen.findByTestId('account-settings-email-row');
  await waitFor(() => expect(row.textContent).toBe('Email addressnew@example.comVerified'));
});

test('the e-mail can be sent again while the account doesn’t have the new address yet', async () => {
  // The account is some seconds behind.
  Object.defineProperty(contactData(sandbox.world, sandbox.world.customers[0]!), 'pendingEmail', {
    // Whatever the sandbox stores, the account reports no waiting address. The resend link can
    // therefore get its address only from the change that the app remembers.
    get: () => undefined,
    // An accessor without a setter would throw on assignment in strict mode. This one accepts the
    // sandbox's write and drops it.
    set: () => {},
  });
  await enter('new@example.com');
  await givePassword();
  // enter has already caused one request, so the two resends bring the count to 2 and then 3.
  for (const times of [2, 3]) {
    await app.pressText("Didn't receive it? Click here to resend");
    await app.pressText('Ok');
    expect(sent()).toHaveLength(times);
  }
  expect(sent().at(-1)).toMatchObject({ body: { variables: { email: 'new@example.com' } } });
});

test('an error shows the server’s messages or, without any, an apology', () => {
  const problem = (problems?: object) => ({ extensions: { exception: { problems } } });
  // Messages of one error are joined by a comma, and errors by a line break: A and B from the
  // first, then C from the second. Problems may come as an object or as an array.
  expect(getGqlError({ errors: [problem({ a: 'A', b: 'B' }), problem(['C'])] })).toBe('A,B\nC');
  const apology = 'We were unable to process your request at this time. Please try again later';
  // These cases have no message to show: no failure value, an error without a GraphQL error list,
  // an error without extensions, and one whose problems are empty.
  for (const failure of [undefined, new Error('No connection'), { errors: [{}, problem({})] }]) {
    expect(getGqlError(failure)).toBe(apology);
  }
});
