/*
 * Drives the referral screen in the running app, against a sandbox for the API and a simulated
 * phone that records what is copied and shared. The tests cover copying and sharing, a failed
 * query, a refused one-time code and a broken share sheet. Copying and a failed share both end in
 * an alert, which readAlert reads and closes before a test goes on.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { phone } from '@/core/platform/phone-panel/phone';

const app = testApp();

const LINK = 'https://qv.example/ref/customer/alex1234';
const shareButton = () => screen.getByTestId('share-your-link-button');
/**
 * A missing attribute gives null, which counts as offered.
 */
const isOffered = () => shareButton().getAttribute('aria-disabled') !== 'true';
/**
 * Takes the text before pressing Ok, which closes the alert. Title and message are joined without
 * a space, so a copy reads "Referral Link Copied" followed directly by the link.
 */
const readAlert = async () => {
  const alert = await screen.findByRole('alertdialog');
  const text = alert.textContent;
  fireEvent.click(screen.getByText('Ok'));
  return text;
};

async function openReferral() {
  await app.open();
  await app.go('ReferAFriend');
}

test('copying and sharing use the whole link, and send one analytics event', async () => {
  await openReferral();
  expect((await screen.findByTestId('image-referral-text')).textContent).toBe(
    'qv.example/ref/customer/alex1234',
  );
  await app.press('image-referral-text');
  expect(await readAlert()).toContain(`Referral Link Copied${LINK}`);
  expect(phone.state.clipboard).toBe(LINK);

  await app.press('share-your-link-button');
  await waitFor(() => expect(phone.state.shared).toHaveLength(1));
  expect(phone.state.shared[0]).toMatch(
    /^Here's an offer from QV .* win-win! \nhttps:\/\/qv\.example\/ref\/customer\/alex1234$/,
  );
  // Copies a second time, after one copy and one share, to show that repeated use sends no further
  // event.
  await app.press('image-referral-text');
  await readAlert();
  // Sends a later event of another kind and waits for it, so that the count below isn't taken
  // before a second copy event could have arrived.
  await app.press('quick-link-bills');
  await app.events('quick_link_clicked');
  expect(await app.events('raf_copy_link_cta_clicked')).toHaveLength(1);
});

test('nothing can be shared before the link has loaded, and a deep link can’t set it', async () => {
  // Only the first request fails, so "Try again" gets the link.
  app.sandbox.faults.add({ operation: 'ReferralCode', kind: 'error', times: 1 });
  await app.open();
  await app.follow('qv://home/incentives/refer-a-friend?referralCode=../../somebody-else');
  await screen.findByText("We can't get your link right now.");
  expect(screen.getByText('Recommending QV is a win win')).toBeTruthy();
  expect(screen.queryByText(/somebody-else/)).toBeNull();
  expect(isOffered()).toBe(false);
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByTestId('image-referral-text');
  expect(isOffered()).toBe(true);
});

test('a customer who closes the request for a one-time code can try again', async () => {
  await app.open({ customer: 'Sam' });
  await app.go('ReferAFriend');
  await screen.findByText('Get code');
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await screen.findByText("We can't get your link right now.");
  fireEvent.click(screen.getByText('Try again'));
  // The retry runs the query again, which asks for the code anew.
  await screen.findByText('Get code');
});

test('a share sheet that fails to open is reported', async () => {
  void initSentry(beforeSend);
  // The sheet has to be broken before the button is pressed, as the failure arises in that press.
  phone.set({ isSharingBroken: true });
  await openReferral();
  await screen.findByTestId('image-referral-text');
  await app.press('share-your-link-button');
  expect(await readAlert()).toContain("Oops, something's gone wrong!We've been notified to fix this.");
  await waitFor(() =>
    expect(JSON.stringify(crashReports(app.sandbox))).toContain('The share sheet could not open'),
  );
});
