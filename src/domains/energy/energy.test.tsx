/*
 * Drives the energy screens through the whole app against a sandbox server, from choosing a meter
 * to sending a reading and looking at its history. Tests prepare a case by changing the sandbox's
 * meters, by adding faults or holding requests, or by changing the state of the phone. They then
 * check three things: what is on screen, which route is open and what the server's log received.
 * Expected digits are derived from the meter's own readings, so they don't depend on fixed sample
 * values.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { meters } from '@sandbox/energy/data';
import { phone } from '@/core/platform/phone-panel/phone';

const app = testApp();
const { sandbox } = app;
/**
 * The meters are looked up at each call, so the helpers below see what a test or a sent reading
 * has changed in the meantime.
 */
const alex = () => meters(sandbox.world, sandbox.world.customers[0]!);
const electricity = () => alex().find(({ type }) => type === 'EnergyMRElectricityMeter')!;
/**
 * Takes the last reading that isn't suppressed, adds `more` and fills up to five digits. With a
 * last value of 812, a `more` of 100 gives "00912". A negative `more` gives a reading below the
 * last one.
 */
const digitsOf = (register: string, more = 0) => {
  const last = electricity().reads.findLast(({ isSuppressed }) => !isSuppressed)!;
  return String(last.values[register]! + more).padStart(5, '0');
};

/**
 * Holds one entry for each attempt that reached the server, also for those that were answered with
 * an error.
 */
const submissions = () => sandbox.log.list().filter(({ name }) => name === 'EnergyMrSubmitMeterReading');

/**
 * Stops at the confirmation, with both registers above their last values and nothing sent, so that
 * a test can set up its fault or delay before it submits.
 */
async function enterReading() {
  await app.open();
  await app.go('SubmitAReading');
  await app.press(electricity().serialNumber);
  await app.type('reading-01', digitsOf('01', 100));
  await app.type('reading-02', digitsOf('02', 60));
  await app.pressText('Continue');
  await screen.findByText('Confirm reading');
}

test('a reading that is too low can’t be sent; a valid one is sent once, and is the first in the history', async () => {
  await app.open();
  await app.go('SubmitAReading');
  await app.press(electricity().serialNumber);
  // The gas meter has a register "01" too, with another name.
  screen.getByText('Meter reading for Day');
  // Far below the last reading, so that the check against the last actual value has to refuse it.
  await app.type('reading-01', '00001');
  await app.type('reading-02', digitsOf('02', 60));
  expect(screen.getByText('Your meter reading can’t be lower than your last actual reading')).toBeTruthy();
  await app.pressText('Continue');
  expect(app.route()).toBe('EnterReading');
  // Six digits don't fit into the field. The input is refused as a whole and the earlier value
  // stays, rather than being cut to five digits.
  await app.type('reading-01', `${digitsOf('01', 100)}9`);
  expect(screen.getByTestId<HTMLInputElement>('reading-01').value).toBe('00001');

  // Kept in a constant, because `digitsOf` starts from the latest reading, and sending this one
  // can change what that is.
  const day = digitsOf('01', 100);
  await app.type('reading-01', day);
  await app.pressText('Continue');
  await app.pressText('Submit');
  await screen.findByText('Success!');
  expect(submissions()).toHaveLength(1);
  // `toMatchObject` compares the length of arrays too, so exactly these two registers have to be
  // sent, in this order. The value of the second one is left open.
  expect(submissions()[0]!.body).toMatchObject({
    variables: {
      input: {
        force: true,
        source: 'METER_READ_SOURCE_CUSTOMER_APP',
        registerReading: [{ registerId: '01', value: day }, { registerId: '02' }],
      },
    },
  });

  await app.pressText('Back to meter readings');
  await waitFor(() => expect(app.route()).toBe('SubmitAReading'));
  await act(async () => fireEvent.click(screen.getAllByText('View meter reading history')[0]!));
  // Rows have the newest reading first. The pattern includes "meter" because the screen's own test
  // id also starts with "read-".
  const [latest] = await screen.findAllByTestId(/^read-meter/);
  expect(within(latest!).getByText(day)).toBeTruthy();
  expect(within(latest!).getByText('Customer')).toBeTruthy();
});

test('a reading below the estimate gets a warning, which screen readers announce', async () => {
  await app.open();
  const { reads } = electricity();
  // Taken before the estimate is added, since `digitsOf` counts from the last reading in the list.
  const day = Number(digitsOf('01'));
  reads.push({
    ...reads.at(-1)!,
    id: 'estimate',
    isEstimated: true,
    values: { '01': day + 500, '02': 90_000 },
  });
  await app.go('SubmitAReading');
  await app.press(electricity().serialNumber);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  // `digitsOf` now starts from the estimate. If the actual reading is 812, the estimate is 1312
  // and this types "00912": above the actual reading, so it is allowed, but below the estimate, so
  // it gets the warning.
  await app.type('reading-01', digitsOf('01', -400));
  await screen.findByText('Reading is lower than expected');
  // Comparing the whole list of calls also makes sure that the warning is announced once and not
  // repeated.
  expect(announce.mock.calls).toEqual([[expect.stringMatching(/lower than expected. Are you sure/)]]);
  announce.mockRestore();
});

/**
 * The dates are in the order of sending, with one for each attempt.
 */
const readDates = () =>
  submissions().map(
    ({ body }) => (body as { variables: { input: { readDate: string } } }).variables.input.readDate,
  );

test.each([
  ['an hour', 60, 0],
  ['three weeks', 21 * 1440, 21],
])('a reading that was left for %s (%i minutes) is dated %i days later', async (_, minutes, days) => {
  // Taken before the reading is entered, so the difference covers all the time that the phone
  // skips.
  const entered = Date.now();
  await enterReading();
  phone.set({ skippedMinutes: minutes });
  await app.pressText('Submit');
  await screen.findByText('Success!');
  // There are 86,400,000 milliseconds in a day. An hour is about 0.04 days and rounds to 0, while
  // 21 * 1440 minutes are 21 days. Rounding also absorbs the time that the test itself takes.
  expect(Math.round((Date.parse(readDates()[0]!) - entered) / 86_400_000)).toBe(days);
});

test('a retry after a failure sends the same digits with the same date', async () => {
  await enterReading();
  // The fault is used up by the first attempt, so the second one gets through.
  sandbox.faults.add({ operation: 'EnergyMrSubmitMeterReading', kind: 'error', times: 1 });
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await app.pressText('Submit');
  await screen.findByText('Something went wrong');
  expect(announce.mock.calls).toEqual([[expect.stringMatching(/^Something went wrong. We’re working/)]]);
  await app.pressText('Try again');
  await screen.findByText('Confirm reading');
  expect(screen.getByText(digitsOf('01', 100))).toBeTruthy();
  // Forgets the announcement of the error, so that the next check sees just that of the success.
  announce.mockClear();
  await app.pressText('Submit');
  await screen.findByText('Success!');
  expect(announce.mock.calls).toEqual([[expect.stringMatching(/ meter reading for .* has been submitted/)]]);
  expect(readDates()).toHaveLength(2);
  // Two requests with a single distinct date: the retry must reuse the date of the first attempt
  // instead of taking a new one.
  expect(new Set(readDates()).size).toBe(1);
});

test('without a connection a reading isn’t sent, and its digits stay', async () => {
  await enterReading();
  await act(async () => phone.set({ isOffline: true }));
  // Closes the notice about the lost connection, which has to go before the reading can be
  // submitted.
  await app.press('no-internet-screen-ok');
  await app.pressText('Submit');
  await screen.findByText(/^Nothing was sent/);
  await app.pressText('Ok');
  expect(readDates()).toHaveLength(0);
  await act(async () => phone.set({ isOffline: false }));
  // Submitting again without typing anything works only if the digits survived the failed attempt.
  await app.pressText('Submit');
  await screen.findByText('Success!');
});

test('the customer can’t leave while a reading is being sent, and the form is empty afterwards', async () => {
  await enterReading();
  // Keeps the request open until `letGo` is called, which gives the time to try to leave.
  const letGo = sandbox.faults.hold('EnergyMrSubmitMeterReading');
  await app.pressText('Submit');
  // Two attempts, in case the first one is merely swallowed and the second gets through.
  await app.goBack();
  await app.goBack();
  expect(app.route()).toBe('ConfirmReading');
  letGo();
  await screen.findByText('Success!');
  await app.pressText('Back to meter readings');
  await waitFor(() => expect(app.route()).toBe('SubmitAReading'));
  // Opens the form directly, without choosing a meter again, so digits left over from the sent
  // reading would show up here.
  await app.go('EnterReading');
  expect((await screen.findByTestId<HTMLInputElement>('reading-01')).value).toBe('');
});

test.each([
  ['failure', 'Something went wrong'],
  ['success', 'Success!'],
])('a customer who returns by the tile on Home sees the outcome of the reading: %s', async (end, outcome) => {
  await enterReading();
  const operation = 'EnergyMrSubmitMeterReading';
  // Fault and hold work together: the request waits first and then fails when it is let go.
  if (end === 'failure') sandbox.faults.add({ operation, kind: 'error', times: 1 });
  const letGo = sandbox.faults.hold(operation);
  fireEvent.click(screen.getAllByText('Submit').at(-1)!);
  await app.press('navigation-tab-Home');
  expect(app.route()).toBe('Dashboard');
  letGo();
  await settled();
  // An outcome that arrives while the customer is elsewhere must not pull them away from that
  // screen.
  expect(app.route()).toBe('Dashboard');
  await app.press('service-tile-energy');
  await screen.findByText(outcome);
  // The tile leads to the outcome that is still unseen instead of starting at the list of meters.
  expect(app.route()).toBe('CompleteReading');
});

test('a look at another tab keeps the digits, also if the reading was begun from Home', async () => {
  await app.open();
  await app.press('service-tile-energy');
  await app.press(electricity().serialNumber);
  await app.type('reading-01', digitsOf('01', 100));
  await app.press('navigation-tab-Support');
  // The reading was begun from Home but is found again under Services, so its screens have to live
  // in that tab's stack.
  await app.press('navigation-tab-Services');
  expect((await screen.findByTestId<HTMLInputElement>('reading-01')).value).toBe(digitsOf('01', 100));
});

test('after a reading was sent, the browser’s Back leads to the list of meters', async () => {
  await enterReading();
  await app.pressText('Submit');
  await screen.findByText('Success!');
  // The browser only queues the step back, so the route has to be awaited. Neither the
  // confirmation nor the form may come up again, as the reading has already been sent.
  await act(async () => history.back());
  await waitFor(() => expect(app.route()).toBe('SubmitAReading'));
});

test('after an opening reading was sent from the history, the way back shows it instead of asking again', async () => {
  // Without readings the history offers to submit an opening one, which is the way into the form
  // here.
  electricity().reads = [];
  await app.open();
  await app.go('SubmitAReading');
  await app.pressText('View meter reading history');
  await app.pressText('Submit Electricity reading');
  await app.type('reading-01', '00100');
  await app.type('reading-02', '00200');
  await app.pressText('Continue');
  await app.pressText('Submit');
  await screen.findByText('Success!');
  await act(async () => history.back());
  // Back leads to where the reading was begun: here the history, not the list of meters.
  await waitFor(() => expect(app.route()).toBe('ReadHistory'));
  await screen.findByText('00100');
  expect(screen.queryByText('Please provide an opening reading')).toBeNull();
});

test.each(['true', 'false'])('a link can’t claim that a reading was sent: success=%s', async (success) => {
  await app.open();
  await app.go('SubmitAReading');
  await app.press(electricity().serialNumber);
  await app.type('reading-01', digitsOf('01', 100));
  // Both values have to end in the error, because the outcome comes from what was really sent and
  // not from the address.
  await app.follow(`qv://services/energy/complete-reading?success=${success}`);
  await screen.findByText('Something went wrong');
  await app.goBack();
  // The link must not discard the digits that were being entered either.
  expect((await screen.findByTestId<HTMLInputElement>('reading-01')).value).toBe(digitsOf('01', 100));
});

test('a reading that the server doesn’t list yet is the last one of its meter', async () => {
  const meter = electricity();
  meter.reads = [];
  await app.open();
  await app.go('SubmitAReading');
  await screen.findByText('Please provide a meter reading');
  await app.press(meter.serialNumber);
  await app.type('reading-01', '00100');
  await app.type('reading-02', '00100');
  await app.pressText('Continue');
  await app.pressText('Submit');
  await screen.findByText('Success!');
  // Takes the new reading out of the server's list again. "Today" can then only come from what the
  // app itself remembers of the sent reading.
  meter.reads = [];
  await app.pressText('Back to meter readings');
  await screen.findByText('Last reading: Today');
  expect(screen.queryByText('Please provide a meter reading')).toBeNull();
});

test('a meter whose supply has ended takes no reading, neither from its history nor by a link', async () => {
  const meter = electricity();
  await app.open();
  await app.go('SubmitAReading');
  await app.press(meter.serialNumber);
  await screen.findByTestId('reading-01');

  // The supply ends seven days ago, after the meter was already selected. The selection made
  // earlier must therefore not be enough to open the form below.
  Object.assign(meter, { reads: [], endsOn: new Date(Date.now() - 7 * 86_400_000) });
  await app.goBack();
  await screen.findByText(/^This service ended on/);
  expect(screen.queryByText('Please provide a meter reading')).toBeNull();
  await app.go('EnterReading');
  await screen.findByText('Something went wrong');
  expect(screen.queryByTestId('reading-01')).toBeNull();

  await app.go('SubmitAReading');
  await app.pressText('View meter reading history');
  // An empty history normally asks for an opening reading. For a meter that takes no readings it
  // shows this text without a button.
  await screen.findByText('There are no readings of this meter.');
  expect(screen.queryByText('Submit Electricity reading')).toBeNull();
});

/** Opens a history that is longer than one page. */
async function openLongHistory() {
  const meter = electricity();
  const [first] = meter.reads;
  // The copies go to the front, where the older readings are. Each needs its own id, because rows
  // are told apart by it. With 30 added to at least one, there are more than the 20 of a first
  // page.
  meter.reads.unshift(...Array.from({ length: 30 }, (_, place) => ({ ...first!, id: `meter-old-${place}` })));
  await app.open();
  await app.go('SubmitAReading');
  await act(async () => fireEvent.click((await screen.findAllByText('View meter reading history'))[0]!));
  expect(await screen.findAllByTestId(/^read-meter/)).toHaveLength(20);
  return meter;
}

test('if the next page of the history fails, the rows stay, and a retry loads it', async () => {
  const meter = await openLongHistory();

  // Added after the first page has loaded, so that it hits the request for the second one.
  sandbox.faults.add({ operation: 'EnergyMrMeterReadHistory', kind: 'error', times: 1 });
  await app.pressText('Load more');
  const message = await screen.findByText('We couldn’t load more readings. Please try again.');
  // Screen readers go through a table by its cells.
  const cell = message.closest('[role=table] [role=row] > [role=cell]')!;
  // Message and button share one cell, so someone who moves by cells finds the retry right next to
  // the error.
  expect(within(cell as HTMLElement).getByText('Load more')).toBeTruthy();
  expect(screen.getAllByTestId(/^read-meter/)).toHaveLength(20);
  while (!screen.queryByText('You’ve reached the end of your history')) await app.pressText('Load more');
  // Equal counts show that the failed attempt neither lost a page nor added one twice.
  expect(screen.getAllByTestId(/^read-meter/)).toHaveLength(meter.reads.length);

  fireEvent.click(screen.getAllByText('What’s this?')[0]!);
  await screen.findByText('Out of range reading');
});

/** Leaves a field of the next history empty. */
function emptyNextHistory(field: 'energyMRMeterReadHistory' | 'readsHistory') {
  const { fetch } = globalThis;
  // For "readsHistory" the outer object exists and its fields are null. Otherwise the outer object
  // itself is null.
  const empty = {
    energyMRMeterReadHistory: field === 'readsHistory' ? { readsHistory: null, pagination: null } : null,
  };
  const sent = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    if (!String(address).endsWith('=EnergyMrMeterReadHistory')) return fetch(address, request);
    // Removes itself at the first match, so one answer is empty and a retry reaches the sandbox
    // again. The answer has no error entry, so the app has to notice the failure from the lacking
    // data.
    sent.mockRestore();
    return Response.json({ data: empty });
  });
}

test.each(['energyMRMeterReadHistory', 'readsHistory'] as const)(
  'a response without its %s is a failure, not the end of the history',
  async (field) => {
    await app.open();
    await app.go('SubmitAReading');
    await screen.findAllByText('View meter reading history');
    emptyNextHistory(field);
    await act(async () => fireEvent.click(screen.getAllByText('View meter reading history')[0]!));
    await screen.findByText('Sorry, something went wrong');
    // Treating the lacking data as an empty list would ask a customer with readings for an opening
    // one.
    expect(screen.queryByText('Please provide an opening reading')).toBeNull();
    await app.pressText('Try again');
    await screen.findAllByTestId(/^read-meter/);
  },
);

test('a next page without readings is a failure that can be retried', async () => {
  await openLongHistory();
  emptyNextHistory('readsHistory');
  await app.pressText('Load more');
  await screen.findByText('We couldn’t load more readings. Please try again.');
  await app.pressText('Load more');
  await waitFor(() => expect(screen.getAllByTestId(/^read-meter/).length).toBeGreaterThan(20));
});

test('a page of the history that the server sends again isn’t shown twice', async () => {
  await openLongHistory();

  const { fetch } = globalThis;
  const sent = jest.spyOn(globalThis, 'fetch').mockImplementation((address, request) => {
    // Turns the request for the page after the first 20 readings into one for the first page, so
    // the server sends known rows again. Requests without this token pass unchanged.
    const body = String(request?.body).replace('"token":"20"', '"token":null');
    return fetch(address, { ...request, body });
  });
  await app.pressText('Load more');
  // The label is back once loading has finished. Counting earlier would pass before the repeated
  // page has arrived.
  await waitFor(() => expect(screen.getByText('Load more')).toBeTruthy());
  expect(screen.getAllByTestId(/^read-meter/)).toHaveLength(20);
  sent.mockRestore();
  await app.pressText('Load more');
  await waitFor(() => expect(screen.getAllByTestId(/^read-meter/).length).toBeGreaterThan(20));
});

test('the history belongs to the address that it was opened for, even on top of another history', async () => {
  const [house, flat] = alex();
  // A different property reference gives the second meter an address of its own, and with it a
  // separate link to its history.
  flat!.address = { ...flat!.address, uprn: 'flat', addressLine1: 'Flat 9' };
  await app.open();
  await app.go('SubmitAReading');
  // Takes the last two links, those of the list opened most recently, in case an earlier list is
  // still in the document.
  const open = async (place: number) =>
    act(async () =>
      fireEvent.click((await screen.findAllByText('View meter reading history')).slice(-2)[place]!),
    );
  await open(0);
  await screen.findByText(house!.serialNumber);
  await app.go('MetersList');
  await open(1);
  expect(app.route()).toBe('ReadHistory');
  // `getByTestId` fails if there are several matches, so the second history may not leave the
  // first one's screen behind.
  expect(within(screen.getByTestId('read-history-screen')).getByText(flat!.serialNumber)).toBeTruthy();
});

test('two electricity meters at one address can be told apart in the history', async () => {
  // Same type and address as the first meter, so the serial number has to tell them apart:
  // "S73100999" becomes "…0999" in the label below.
  const second = { ...electricity(), id: 'meter-second', serialNumber: 'S73100999' };
  alex().push(second);
  await app.open();
  await app.go('SubmitAReading');
  await app.pressText('View meter reading history');
  expect(await screen.findAllByText('Gas')).toHaveLength(2);
  await app.pressText('Electricity …0999');
  await screen.findByText(second.serialNumber);
});

// The second column holds functions, because leaving must happen after the app is open and the
// torch is lit.
test.each([
  ['leaves the screen', () => app.goBack()],
  ['leaves the app', () => act(async () => phone.set({ isAway: true }))],
])('the torch goes out when the customer %s', async (_, leave) => {
  await app.open();
  await app.go('SubmitAReading');
  await app.press(electricity().serialNumber);
  await act(async () => fireEvent.click(screen.getByRole('switch', { name: 'Torch', checked: false })));
  expect(phone.state.torch).toBe('on');
  // `getByRole` throws if nothing matches, so this line is a check too: the switch has to show the
  // state of the lamp.
  screen.getByRole('switch', { name: 'Torch', checked: true });
  await leave();
  await waitFor(() => expect(phone.state.torch).toBe('off'));
});

test('a customer without energy sees an error without a retry, and can open the energy offer', async () => {
  // Looked up by its lack of meters instead of by name, so the test holds for whichever customer
  // has none.
  const without = sandbox.world.customers.find((customer) => meters(sandbox.world, customer).length === 0)!;
  await app.open({ customer: without.firstName });
  await app.go('SubmitAReading');
  await screen.findByText('Something went wrong');
  // Loading again wouldn't bring a meter, so this error comes without a retry.
  expect(screen.queryByText('Try again')).toBeNull();
  await app.pressText('Not a QV energy customer?');
  await screen.findByText('Great value energy, now and always');
});
