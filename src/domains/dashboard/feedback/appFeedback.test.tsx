/*
 * Tests the home screen's survey in the whole app against the sandbox API: when it opens, what
 * each way of leaving it stores, and when it is due again after being put off. The tests write the
 * survey's atoms straight into the store, open the app, act on the screen, and then read the atoms
 * and the sandbox's records. `choices` gathers the two stored answers that decide whether the
 * survey may open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs, { type Dayjs } from 'dayjs';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { settled } from '@tests/support/settled';
import { trackings } from '@sandbox/feedback/resolvers';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { store } from '@/core/state/store';
import { ukTime } from '@/components/formatters/ukTime';
import {
  dashboardInteractionsAmount,
  isDashboardFeedbackModalEnabledAtom,
  isMaybeLaterSelectedAtom,
  lastPutOffAtom,
  wasSurveyOpenedAtom,
} from './atoms';

const { sandbox, open, goBack, events } = testApp();
const [alex] = sandbox.world.customers;

const QUESTION = 'What do you think of the new home screen?';
const press = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));
const isGone = () => waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
const choices = () => ({
  isAvailable: store.get(isDashboardFeedbackModalEnabledAtom),
  isPutOff: store.get(isMaybeLaterSelectedAtom),
});

/** Has the effect of the first press on a service's tile. */
const lookAtService = () => act(() => store.set(dashboardInteractionsAmount, 1));

// The atoms live in a store outside React, so each test sets them back to a phone on which no tile
// was pressed and the survey was never seen.
beforeEach(() => {
  store.set(dashboardInteractionsAmount, 0);
  store.set(wasSurveyOpenedAtom, false);
  store.set(isDashboardFeedbackModalEnabledAtom, true);
  store.set(isMaybeLaterSelectedAtom, false);
  store.set(lastPutOffAtom, '');
});

test('the survey opens after the first visit to a service, and only once until the app restarts', async () => {
  await open();
  expect(screen.queryByText(QUESTION)).toBeNull();
  // Raises the count from 0 to 1 while Home has the focus, which is the last condition that was
  // missing.
  await lookAtService();
  await screen.findByText(QUESTION);
  await goBack();
  await isGone();
  // Going back calls neither `close` nor `submit`, so the survey is still available. Only
  // `wasSurveyOpenedAtom` keeps it shut from here on.
  expect(choices()).toEqual({ isAvailable: true, isPutOff: false });
  await settled();
  expect(screen.queryByText(QUESTION)).toBeNull();
});

test('an answer is sent, and the survey doesn’t open again', async () => {
  await open();
  await lookAtService();
  await screen.findByText(QUESTION);
  await press('Leave feedback');
  // The last radio button is the highest rating, which is the score of 5 expected below.
  await act(async () => fireEvent.click(screen.getAllByRole('radio').at(-1)!));
  await press('Submit feedback');
  await goBack();
  await isGone();
  // Already false through `submit`, although the test leaves by going back and `close` is never
  // called.
  expect(choices()).toEqual({ isAvailable: false, isPutOff: false });
  const [answer] = await events('dashboard_feedback_submitted');
  // `feedback_option` isn't listed, since `toEqual` treats an undefined field as a missing one.
  expect(answer!.data).toEqual({ score: 5, feedback_text: '' });
});

test('"Maybe later" puts the survey off, and records the day', async () => {
  await open();
  await lookAtService();
  await screen.findByText(QUESTION);
  await press('Maybe later');
  await isGone();
  expect(choices()).toEqual({ isAvailable: false, isPutOff: true });
  expect(dayjs(store.get(lastPutOffAtom)).isSame(dayjs(), 'day')).toBe(true);
  // Needs the wait, because `putOff` sends the record without waiting for the answer.
  await waitFor(() => expect(trackings(sandbox.world, alex!)).toHaveLength(1));
});

/**
 * Counts back in UK time, as the hook does, and `step` can then move to the start or end of that
 * day. A negative number gives a day in the future.
 */
const daysAgo = (days: number, step = (clock: Dayjs) => clock) =>
  ukTime(Date.now(), (clock) => step(clock.subtract(days, 'day'))).toISOString();

// The wait ends at the start of the seventh day, whatever the hour of the record. Six days ago at
// 00:00 is still waiting until tonight's midnight, while seven days ago at the last moment of the
// day has been due since last midnight. The fourth value is the day stored on the phone; it
// matters only if it is set, and can prolong the wait after an older API record.
test.each([
  ['on the sixth day', daysAgo(6, (clock) => clock.startOf('day')), false],
  ['on the seventh day', daysAgo(7, (clock) => clock.endOf('day')), true],
  ['on the sixth day after the second time', daysAgo(30), false, daysAgo(6)],
  ['without a day on record', null, false],
  ['with an unreadable day', 'soon', true],
  ['after a wrong clock has put it off to next year', daysAgo(30), true, daysAgo(-365)],
])('whether a survey that was put off is due again %s (%s): %s', async (_, date, isDue, lastPutOff = '') => {
  // Must be set before the app opens, since the hook decides at mount whether to ask the API.
  store.set(isDashboardFeedbackModalEnabledAtom, false);
  store.set(isMaybeLaterSelectedAtom, true);
  store.set(lastPutOffAtom, lastPutOff);
  trackings(sandbox.world, alex!).push({
    accountNumber: alex!.accountNumber,
    name: 'FEEDBACK_MODAL_VIEWED',
    origin: 'MY_ACCOUNT',
    recodedAt: { date: date as string },
  });
  await open();
  // The atoms start out as "put off", which is also the result for a survey that isn't due.
  // Without waiting for the query's answer, those cases would pass before the hook had done
  // anything.
  await waitFor(() =>
    expect(sandbox.log.list().find(({ name }) => name === 'GetFirstCustomerTracking')?.status).toBe(200),
  );
  await waitFor(() => expect(choices()).toEqual({ isAvailable: isDue, isPutOff: !isDue }));
});

test('a missing record is reported, and the survey stays put off', async () => {
  // Crash reporting is started only in this test, the one that expects a report.
  void initSentry(beforeSend);
  store.set(isDashboardFeedbackModalEnabledAtom, false);
  store.set(isMaybeLaterSelectedAtom, true);
  await open();
  // The text must match the message of the error that the hook reports, letter for letter.
  await waitFor(() =>
    expect(JSON.stringify(crashReports(sandbox))).toContain('getFirstCutomerTracking Error'),
  );
  // A failed query leaves `data` undefined, so the effect that would change the two atoms returns
  // early.
  expect(choices()).toEqual({ isAvailable: false, isPutOff: true });
});
