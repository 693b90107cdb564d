/*
 * Plays the identity check in the running app as the customer Ivy, against a sandbox in place of
 * the API. The tests press texts on the screen, set the result of a check with `judge`, and make
 * requests slow or failing through `sandbox.faults`. They then read the screen, the route, the
 * request log or the crash reports. A result set in the sandbox shows up only after the app has
 * fetched the account again, so the tests often leave a page and return.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { settled } from '@tests/support/settled';
import { cardAccount } from '@sandbox/cashback/data';
import { judge } from '@sandbox/cashback/onboarding/documentCheck';
import { initSentry } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { phone } from '@/core/platform/phone-panel/phone';
import { beforeSend } from '@/shell/crash/beforeSend';
import { CardsRoutes } from '../../cards/routeNames';
import { MoneyRoutes } from '../../money/routeNames';
import { WalletRoutes } from '../../wallet/routeNames';
import { OnboardingRoutes } from '../routeNames';
import { GetCbcAccountForIdVerificationDocument } from './identity.generated';

const app = testApp();
const { sandbox } = app;
/**
 * Looked up on each call, so the tests read the sandbox's world as it is at that moment.
 */
const ivy = () => sandbox.world.customers.find(({ firstName }) => firstName === 'Ivy')!;
const identity = () => cardAccount(sandbox.world, ivy()).identity;
/**
 * Counts logged requests by name, which is the operation for GraphQL and the path for the upload
 * of photos.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;

beforeAll(() => void initSentry(beforeSend));

async function open() {
  await app.open({ customer: 'Ivy' });
  await app.go(OnboardingRoutes.IDVerification);
}

/**
 * Covers only the camera part. The button that starts or repeats the upload has to be pressed
 * first.
 */
async function photograph(sample = 'A clear sample') {
  await app.pressText('Continue');
  await app.pressText(sample);
}

/** The cached status of the check. */
const known = () =>
  client.readQuery({ query: GetCbcAccountForIdVerificationDocument })?.account?.needsKycChecks;

/**
 * Leaving and returning gives the page focus again, which makes it fetch the account.
 */
const visitAgain = async () => {
  await app.go('AppSettings');
  await app.go(OnboardingRoutes.IDVerification);
};

test('A photo of a document is uploaded and checked, and an unreadable one has to be taken again', async () => {
  await open();
  await app.pressText('Get started');
  await photograph('A blurred sample');
  await screen.findByText("We're working on it");
  expect(identity().reason).toBe('AWAITING_RESULT');

  judge(sandbox.world, ivy(), 'unreadable');
  await visitAgain();
  await app.pressText('Take a new photo');
  await photograph();
  await screen.findByText("We're working on it");
  // This brings back the status under which the second photos were taken. Had the note about those
  // photos been kept, `isAboutThese` would match again, and the customer wouldn't be asked for a
  // new photo.
  judge(sandbox.world, ivy(), 'unreadable');
  await visitAgain();
  await screen.findByText('Take a new photo');

  judge(sandbox.world, ivy(), 'refused');
  await visitAgain();
  await screen.findByText("We can't give you a cashback card");
});

test('A wallet redirects to the identity check once', async () => {
  await app.openAt('cashback/wallet/w-1014', 'We need to confirm who you are', { customer: 'Ivy' });
  await app.goBack();
  await app.go(WalletRoutes.WalletDetails, { walletId: 'w-1014' });
  await screen.findByTestId('WALLET_DETAILS');
  // Lets pending effects run, so that a second redirect would have happened before the route is
  // compared.
  await act(async () => {});
  expect(app.route()).toBe(WalletRoutes.WalletDetails);
});

test('Once the document is accepted, an older response doesn’t redirect the customer away from the new card', async () => {
  cardAccount(sandbox.world, ivy()).wallets[0]!.cards[0]!.status = 'IN_PROVISIONING';
  await open();
  await app.pressText('Get started');
  await app.pressText('Continue');
  // Added before the photo is sent, so it holds up the next fetch of the account by 500 ms. With
  // `times: 1`, later fetches aren't delayed and can overtake it.
  sandbox.faults.add({ operation: 'GetCbcAccountForIdVerification', kind: 'slow', ms: 500, times: 1 });
  await app.pressText('A clear sample');
  await screen.findByText("We're working on it");
  await app.go('AppSettings');
  // The cache has to hold the waiting status before the check is accepted, or there would be no
  // outdated status to redirect by.
  await waitFor(() => expect(known()?.reason).toBe('AWAITING_RESULT'));
  judge(sandbox.world, ivy(), 'accepted');

  await app.go(CardsRoutes.Activation);
  await screen.findByText('Select card for activation');
  // Responses that are still under way have to arrive first, since a late one could cause the
  // redirect.
  await settled();
  expect(app.route()).toBe(CardsRoutes.Activation);

  await app.goBack();
  await screen.findByText('Activate your card');
  expect(app.route()).toBe(WalletRoutes.Dashboard);
});

test('Photos that were uploaded are never asked for again', async () => {
  // Two failures cover the first request and the first 'Try again', so the third request gets
  // through.
  sandbox.faults.add({ operation: 'CbcCreateDocumentCheck', kind: 'error', times: 2 });
  await open();
  await app.pressText('Get started');
  await photograph();
  await screen.findByText('Something went wrong');
  await app.pressText('Try again');
  await waitFor(() => expect(sent('CbcCreateDocumentCheck')).toBe(2));
  await app.goBack();
  await app.go(OnboardingRoutes.IDVerification);
  // With the account unreadable too, the waiting page has to come from what the app itself noted
  // about the photos.
  sandbox.faults.add({ operation: 'GetCbcAccountForIdVerification', kind: 'error' });
  await app.pressText('Try again');
  await screen.findByText("We're working on it");
  // The check was requested three times, but the photos were uploaded once.
  expect([sent('/identity-check/photos'), identity().reason]).toEqual([1, 'AWAITING_RESULT']);

  // The API still returns the status from before the photos.
  identity().reason = 'UNKNOWN';
  sandbox.faults.clear();
  // Counted before the visit, so the wait below proves that the account was asked for again.
  const asked = sent('GetCbcAccountForIdVerification');
  await visitAgain();
  await waitFor(() => expect(sent('GetCbcAccountForIdVerification')).toBeGreaterThan(asked));
  await screen.findByText("We're working on it");
  // The first screen of the Cashback tab doesn't ask for them either, and leads to the wallet.
  await app.go(WalletRoutes.Dashboard);
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
});

test('A missing camera permission is explained, and the upload can be started again after leaving it', async () => {
  phone.set({ camera: 'denied' });
  await open();
  await app.pressText('Get started');
  await app.pressText('Maybe later');
  await app.pressText('Get started');
  await app.pressText('I understand');
  await app.pressText('Continue');
  await app.pressText("Don't allow");
  await app.pressText(/^Your phone doesn't let QV use the camera/);
  expect(phone.state.opened).toEqual(['settings']);

  phone.set({ camera: 'granted' });
  await app.pressText('I understand');
  await app.pressText('Continue');
  await app.pressText('Leave');
  await app.pressText('Get started');
  await app.pressText('Continue');
  await app.pressText('Break the camera');
  // Fails the first retry after the broken camera. The second one gets its token and can finish.
  sandbox.faults.add({ operation: 'GetCbcGetOnfidoSdkToken', kind: 'error', times: 1 });
  await app.pressText('Try again');
  await screen.findByText('Something went wrong');
  // The list is compared in full, so it also shows that refusing the permission and leaving the
  // camera are not reported as errors.
  await waitFor(() =>
    expect(
      crashReports(sandbox).map(({ message, exception }) => message ?? exception?.values?.[0]?.value),
    ).toEqual([
      'Error uploading ID documents to Onfido',
      expect.stringMatching('^GQL - GetCbcGetOnfidoSdkToken - '),
      'Onfido SDK token missing',
    ]),
  );
  await app.pressText('Try again');
  await photograph();
  await screen.findByText("We're working on it");
});

test('A cardholder whose first check has expired reads why another one is needed', async () => {
  identity().kycStatus = 'SDD_EXPIRED';
  await open();
  await screen.findByText('We need to confirm who you are again');
  await act(async () => {});
});

test('The form for a top-up leads to the identity check while one is due', async () => {
  await app.open({ customer: 'Ivy', flags: { cashback_finance_input_enabled: false } });
  // Opening the check first notes its status as told, so that a redirect for the same status
  // doesn't get ahead of the banner.
  await app.go(OnboardingRoutes.IDVerification);
  await app.go(MoneyRoutes.TopUpWallet, { walletId: 'w-1014' });
  await app.pressText('Tap to do an ID check');
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.IDVerification));

  await app.go('AppSettings');
  judge(sandbox.world, ivy(), 'accepted');
  await app.go(MoneyRoutes.TopUpWallet, { walletId: 'w-1014' });
  await waitFor(() => expect(screen.queryByText('Tap to do an ID check')).toBeNull());
});
