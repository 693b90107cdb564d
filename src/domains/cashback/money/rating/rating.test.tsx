/*
 * Tests the rating prompt in the running app. Each case walks to the end of a debit card top-up,
 * then answers the dialog or looks for it. The cases share the stored rating record, which is
 * therefore reset before each of them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { testApp } from '@tests/support/app';
import { cardAccount } from '@sandbox/cashback/data';
import { phone } from '@/app/platform/phone-panel/phone';
import { store } from '@/app/state/store';
import { logout } from '@/auth/session/logout';
import { cashbackPushNotificationsPermission } from '../../preferences';
import { CashbackRoutes } from '../../routeNames';
import { appRatingAtom, defaultAppRatingState } from './appRating';

const app = testApp();
const { sandbox } = app;

/**
 * The amount is in pence, so 2500 is £25.00. A case that needs another rating record must store it
 * before this call.
 */
const finishTopUp = async (flags = {}) => {
  store.set(cashbackPushNotificationsPermission, 'seen');
  await app.open({ flags });
  await app.go(CashbackRoutes.TopUpDebitCardSuccess, {
    walletId: cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!.id,
    amount: 2500,
    paymentMethod: { last4Digits: '0428', expiryDate: '2028-03-31', scheme: 'visa' },
    previousWalletBalance: 0,
  });
  await app.press('top-up-success-done');
};
/**
 * The selector accepts only buttons inside a dialog, so the same words elsewhere on the page don't
 * match.
 */
const answer = (label: string) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));
const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

beforeEach(() => store.set(appRatingAtom, defaultAppRatingState));
// The 28-day case leaves its dialog unanswered. If it stayed, the next case, which expects none,
// could find it.
afterEach(() => document.querySelector('dialog')?.remove());

// The last column is the number of ratings that the phone has counted.
test.each([
  ['No thanks', { shouldBeAskedForRating: false }, 0],
  ['Remind me later', { shouldBeAskedForRating: true, lastTimeAsked: daysAgo(0) }, 0],
  ['Rate now', { shouldBeAskedForRating: false }, 1],
])('"%s" is remembered until the customer logs out', async (label, record, ratings) => {
  await finishTopUp();
  await answer(label);
  await waitFor(() => expect(store.get(appRatingAtom)).toMatchObject(record));
  expect(phone.state.ratings).toBe(ratings);
  await act(logout);
  expect(store.get(appRatingAtom)).toEqual(defaultAppRatingState);
});

// Without a store the rating can't succeed, so the record must stay as it was.
test('a rating that fails is asked for again', async () => {
  await finishTopUp();
  phone.set({ isStoreMissing: true });
  await answer('Rate now');
  expect(store.get(appRatingAtom)).toEqual(defaultAppRatingState);
});

// The wait is counted in whole weeks: 27 days are three, 28 days are four. A flag that is off wins
// even when the prompt is due.
test.each([
  [27, {}, false],
  [28, {}, true],
  [28, { app_review_prompt: false }, false],
])('%d days after a reminder, with %j, it asks: %s', async (days, flags, isAsked) => {
  store.set(appRatingAtom, { shouldBeAskedForRating: true, lastTimeAsked: daysAgo(days) });
  await finishTopUp(flags);
  expect(screen.queryByText('Enjoying the app?') !== null).toBe(isAsked);
});
