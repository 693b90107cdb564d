/*
 * Checks that errors are reported both while the reporter is still loading and after that, with
 * the breadcrumbs and route of their time.
 */
import { waitFor } from '@testing-library/react';
import { crashReports } from '@tests/support/crashReports';
import { testSandbox } from '@tests/support/sandbox';
import { addDebugBreadcrumb, initSentry, setRouteName } from '.';
import { beforeSend } from '@/shell/crash/beforeSend';

const sandbox = testSandbox();
const messages = () => crashReports(sandbox).map(({ exception }) => exception?.values?.[0]?.value);

it('loads the reporter at once for an early error, and reports it with its breadcrumbs', async () => {
  // Both calls come before the start, so they must be kept until the reporter can take them.
  addDebugBreadcrumb('Before');
  setRouteName('Authenticate');
  void initSentry(beforeSend);
  window.dispatchEvent(new ErrorEvent('error', { error: new Error('Early') }));
  // The route changes after the error but before its report arrives. The report must still name
  // Authenticate, the route at the time of the error.
  setRouteName('Dashboard');
  await waitFor(() => expect(messages()).toEqual(['Early']));
  expect(crashReports(sandbox)[0]).toMatchObject({
    release: expect.stringMatching(/^[\w.]+@[\d.]+\+\d+$/),
    environment: 'production',
    extra: { route_name: 'Authenticate' },
    breadcrumbs: [{ type: 'debug', category: 'custom', level: 'debug', message: 'Before' }],
  });

  // Without this listener, the uncaught error would fail the test.
  window.addEventListener('error', () => {});
  window.dispatchEvent(new ErrorEvent('error', { error: new Error('Later') }));
  // The full list also shows that the early error isn't sent a second time.
  await waitFor(() => expect(messages()).toEqual(['Early', 'Later']));
});
