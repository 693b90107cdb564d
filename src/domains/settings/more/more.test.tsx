/*
 * Checks the More tab in the running app: where its rows lead, that logging out asks first, and
 * that a long press on the version label sends a report. openMore brings each test to the tab and
 * waits for its content, so the presses that follow find their targets.
 */
import { fireEvent, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { settled } from '@tests/support/settled';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { deviceInfo } from '@/core/platform/device';

const app = testApp();

async function openMore() {
  await app.open();
  await app.press('navigation-tab-More');
  await screen.findByTestId('settings-more-screen');
}

test('each row opens its screen, and back leads to More', async () => {
  await openMore();
  // The second value is the route's registered name, which can differ from the row's title:
  // "Bills" opens "List".
  for (const [row, route] of [
    ['settings-more-bills-button', 'List'],
    ['settings-more-payment-details-button', 'BillPayments'],
    ['settings-more-account-settings-button', 'AccountSettings'],
    ['settings-more-app-settings-button', 'AppSettings'],
    ['more-billing-preferences-button', 'BillingPreferences'],
  ] as const) {
    await app.press(row);
    expect(app.route()).toBe(route);
    await app.goBack();
    // "Settings" is the route name of the More screen. Back has to end there, because the next
    // round presses another of its rows.
    expect(app.route()).toBe('Settings');
  }
});

test('logging out asks first, and ends on the landing screen', async () => {
  await openMore();
  await app.press('settings-more-screen-logout-button');
  await app.press('settings-more-screen-logout-confirmation-close-button');
  // Closing the confirmation must leave the customer logged in and on the same screen. The second
  // attempt then goes through with it.
  expect(app.route()).toBe('Settings');

  await app.press('settings-more-screen-logout-button');
  await app.press('settings-more-screen-logout-confirmation-button-action-LOG_OUT');
  await screen.findByText('Log in with password');
  expect(screen.queryByTestId('settings-more-screen')).toBeNull();
});

test('a long press on the version sends a report, a short one none', async () => {
  void initSentry(beforeSend);
  await openMore();
  const label = screen.getByText(`App version: ${deviceInfo.version} (${deviceInfo.buildNumber})`);
  // Filtering by message keeps unrelated crash reports out of the count.
  const reports = () => crashReports(app.sandbox).filter(({ message }) => message === 'test event');
  // hold runs between mouse down and mouse up. Without it the release follows at once, which makes
  // a short press; passing settled puts a wait in between, which makes a long one.
  const press = async (hold?: () => Promise<void>) => {
    fireEvent.mouseDown(label, { button: 0, buttons: 1 });
    await hold?.();
    fireEvent.mouseUp(label, { button: 0 });
    fireEvent.click(label);
    await settled();
  };
  await press();
  expect(reports()).toHaveLength(0);
  await press(settled);
  expect(reports()).toHaveLength(1);
});
