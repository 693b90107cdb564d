/*
 * Runs the password reset through the whole app, from the landing screen to the request that the
 * sandbox logs. One test follows the successful path with its field checks and repeated submits;
 * the others make the server fail and compare the explanation shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { testSandbox } from '@tests/support/sandbox';
import { App } from '@/shell/App';

const sandbox = testSandbox();
/**
 * Replaces the field's whole value, and waits so that the form's checks have run before the next
 * expectation.
 */
const type = (id: string, value: string) =>
  act(async () => fireEvent.change(screen.getByTestId(id), { target: { value } }));
const submitButton = () => screen.getByTestId<HTMLButtonElement>('submit');
const press = (element: HTMLElement) => act(async () => fireEvent.click(element));

async function open() {
  render(<App />);
  await press(screen.getByText('Create a new password'));
  await screen.findByTestId('accountNumber');
}

test('The form checks the details, and requests the link once', async () => {
  const { accountNumber, email } = sandbox.world.customers[0]!;
  await open();
  expect(submitButton().disabled).toBe(true);
  // Too short, but no error may show until the customer leaves the field.
  await type('accountNumber', '123');
  expect(screen.queryByText('Enter your 8-digit account number')).toBeNull();
  await act(async () => fireEvent.blur(screen.getByTestId('accountNumber')));
  await screen.findByText('Enter your 8-digit account number');
  // The space in front is accepted here and must be missing from the request checked below.
  await type('accountNumber', ` ${accountNumber}`);
  expect(screen.queryByText('Enter your 8-digit account number')).toBeNull();
  await type('email', email);
  expect(submitButton().disabled).toBe(false);
  // The keyboard's Enter key submits too, even while the button is disabled.
  await act(async () => {
    // The three key presses come in one go, with no wait for the button to change. The form itself
    // must therefore let just one through.
    for (let times = 0; times < 3; times += 1)
      fireEvent.keyDown(screen.getByTestId('email'), { key: 'Enter' });
  });

  await screen.findByText('We have sent you an email with a link to reset your password.');
  // The landing screen is already open behind the message.
  await screen.findByText('Log in with password');
  await press(screen.getByRole('button', { name: 'OK' }));
  // An empty rest proves that exactly one request was sent.
  const [sent, ...others] = sandbox.log.list().filter(({ name }) => name === 'ResetPassword');
  expect(others).toEqual([]);
  expect(sent).toMatchObject({ body: { variables: { accountNumber, email } } });
  expect(sent!.headers['castle-token']).toBeTruthy();
});

const UNKNOWN = "Sorry, we don't recognise these details. Please try again.";
const OTHER = 'Something went wrong, please try again later.';

// The first two rows differ by the optional prefix. The third begins like a known message but goes
// on, so it must get the general text.
test.each([
  ['Entity not found by auth-provider', UNKNOWN],
  ['GraphQL error: Entity not found by auth-provider', UNKNOWN],
  ['Entity not found by auth-provider, or something else', OTHER],
])('The failure "%s" shows its message, and the form keeps its entries', async (message, explanation) => {
  sandbox.faults.add({ operation: 'ResetPassword', kind: 'error', message });
  await open();
  await type('accountNumber', '40071234');
  await type('email', 'name@example.com');
  await press(submitButton());
  await screen.findByText(explanation);
  await press(screen.getByRole('button', { name: 'Ok' }));
  // After a failure the customer can try again at once, without typing anew.
  expect(screen.getByTestId<HTMLInputElement>('email').value).toBe('name@example.com');
  expect(submitButton().disabled).toBe(false);
});
