/*
 * Checks that Home fills its gaps after an outage while the app stays open. Each case is a
 * function that sets off one occasion for a new load. The shared body makes requests fail, opens
 * Home, ends the outage and only then calls that function.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';

const app = testApp();
const { faults } = app.sandbox;

const OPERATIONS = ['GetDashboardServices', 'EnergyMRAccountServices', 'FixedLineGetMyServices'];
const PATHS = ['/messaging/cards', '/flags'];

test.each([
  [
    'the connection returns',
    async () => {
      await act(async () => phone.set({ isOffline: true }));
      await app.press('no-internet-screen-ok');
      await act(async () => phone.set({ isOffline: false }));
    },
  ],
  [
    'the app comes to the front',
    async () => {
      // Away first, so that coming to the front is a change.
      await act(async () => phone.set({ isAway: true }));
      await act(async () => phone.set({ isAway: false }));
    },
  ],
  [
    'the customer comes back to it',
    async () => {
      phone.set({ skippedMinutes: 0.05 });
      await app.go('ReferAFriend');
      await app.goBack();
    },
  ],
])('after an outage, Home loads its missing parts when %s', async (_, happen) => {
  for (const operation of OPERATIONS) faults.add({ operation, kind: 'error' });
  for (const path of PATHS) faults.add({ path, kind: 'drop' });
  // Ruth has a prepayment meter.
  await app.open({ customer: 'Ruth' });
  await screen.findByText("We're getting your messages ready");
  // Makes sure that the parts are really missing, as otherwise the checks at the end would pass
  // without a new load.
  expect(screen.queryByTestId('notification-bell')).toBeNull();
  expect(screen.queryByTestId('EnergyCardTopupButton')).toBeNull();

  // Must come before `happen`, so that the requests it sets off can succeed.
  faults.clear();
  await happen();
  await screen.findByTestId('notification-bell');
  await screen.findByTestId('EnergyCardTopupButton');
  await waitFor(() => expect(screen.getByTestId('service-tile-energy').textContent).not.toBe('Energy'));
  expect(screen.queryByText("We're getting your messages ready")).toBeNull();
});
