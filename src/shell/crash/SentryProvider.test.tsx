/*
 * Checks what is in a crash report after the real beforeSend has worked on it. Each test causes
 * one error, by a broken render or a direct captureException, and reads the resulting report from
 * the sandbox through nextReport.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { crashReports } from '@tests/support/crashReports';
import { logIn, testSandbox } from '@tests/support/sandbox';
import * as network from '@/core/platform/network';
import { restartApp } from '@/core/platform/restart';
import { logout } from '@/core/session/logout';
import { captureException, initSentry, setRouteName } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { SentryProvider } from './SentryProvider';

jest.mock('@/core/platform/restart');

const sandbox = testSandbox();
beforeAll(() => void initSentry(beforeSend));
beforeEach(() => jest.spyOn(console, 'error').mockReturnValue());
afterEach(() => jest.restoreAllMocks());

/**
 * beforeSend awaits several steps, so a report arrives some time after its error.
 */
const nextReport = async () => {
  await waitFor(() => expect(crashReports(sandbox)).toHaveLength(1));
  return crashReports(sandbox)[0]!;
};

function Broken(): never {
  throw new Error('Broken screen');
}

it('reports a render error with the customer’s account, and offers a restart', async () => {
  logIn(sandbox);
  // The first render is sound, so that the effect that sets the account has run before the error
  // is captured.
  const { rerender } = render(<SentryProvider>Fine</SentryProvider>);
  rerender(
    <SentryProvider>
      <Broken />
    </SentryProvider>,
  );
  const { exception, user, extra, contexts } = await nextReport();
  expect(exception?.values?.[0]?.value).toBe('Broken screen');
  expect(contexts?.react?.componentStack).toContain('Broken');
  expect(user).toMatchObject({ id: 'acc-1001', username: '40071234' });
  expect(extra).toMatchObject({ hasAccessToken: true, network: { online: true, network_type: 'wifi' } });
  await act(async () => (await screen.findByText('Restart the app')).click());
  expect(restartApp).toHaveBeenCalledTimes(1);
});

it('reports without an account after the log-out', async () => {
  logIn(sandbox);
  render(<SentryProvider>Fine</SentryProvider>);
  // The provider is still mounted here, so its effect sees the emptied account and removes the
  // user.
  await act(logout);
  captureException(new Error('Later'));
  const { user } = await nextReport();
  expect(user).not.toHaveProperty('id');
  expect(user).not.toHaveProperty('username');
});

// A rejected step is caught by beforeSend, and a hanging one loses its race after 1000 ms. Either
// way the loop goes on with the next step.
it.each([
  { name: 'fails', answer: () => Promise.reject(new Error('No network service')) },
  { name: 'hangs', answer: () => new Promise<never>(() => {}) },
])('sends the report without the network’s state if reading that $name', async ({ name, answer }) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(network, 'getNetworkState').mockImplementation(answer);
  setRouteName('CashbackDashboard');
  captureException(new Error(name), { tags: { namespace: 'auth', mine: 'kept' } });
  const { tags, extra, contexts } = await nextReport();
  // The namespace is written after the existing tags are copied: "auth" gives way to "cashback",
  // found from the route name, and "mine" stays. That step comes after the network's, so it also
  // shows that the loop went on.
  expect(tags).toMatchObject({ mine: 'kept', namespace: 'cashback' });
  expect(extra).not.toHaveProperty('network');
  expect(contexts?.device).toHaveProperty('free_memory');
});
