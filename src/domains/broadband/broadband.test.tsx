/*
 * Tests the order screen, the lists of services and the troubleshooting guide by running the app
 * against a sandbox. Changes to a customer's services in the sandbox world show up in later
 * answers, and faults make a chosen operation fail, hang or wait. The order matters: a change made
 * before the app opens shapes the first load, while one made later tests how the app refreshes.
 * Two tests need no app at all, as they check the table of troubleshooting pages itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { customerServices } from '@sandbox/services/data';
import { backOffice } from '@sandbox/support/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { pages } from './troubleshooting/pages';
import type { Block, Target } from './troubleshooting/page';
import { BroadbandRoutes } from './routeNames';

const app = testApp();
const { sandbox } = app;

// Each row has a customer, the texts that must appear and the texts that must not.
test.each([
  ['Tom', ['Order confirmed', 'Router has been dispatched'], ['Your live date and engineer appointment']],
  ['Mei', ['Your live date and engineer appointment date have changed'], ['Order in progress']],
  [
    'Ben',
    ["We're confirming the date and time of your engineer appointment.", 'eeros awaiting dispatch'],
    ['Your engineer will arrive'],
  ],
  ['Nia', ['Order in progress', /^We’ll be in touch once/], ['Order status', 'Get your QV broadband']],
])('%s sees the state of the order', async (customer, shown, absent) => {
  await app.open({ customer });
  await app.go('BroadbandServices');
  for (const text of shown) await screen.findByText(text);
  // Without `exact`, a part of a longer text counts as well, so "Your engineer will arrive" also
  // rules out a sentence that goes on with a date.
  for (const text of absent) expect(screen.queryByText(text, { exact: false })).toBeNull();
});

test('an order that can’t be loaded is requested again, and broadband isn’t offered meanwhile', async () => {
  // The overview stays unanswered until `letGo`, which gives the test time to look at the screen
  // in between.
  const letGo = sandbox.faults.hold('GetServiceGroupOverviews');
  // Only the first request for the order fails, so "Order confirmed" can come only from a second
  // one.
  sandbox.faults.add({ operation: 'Orders', kind: 'error', times: 1 });
  await app.open({ customer: 'Mei' });
  await app.go('BroadbandServices');
  expect(screen.queryByText('Get your QV broadband')).toBeNull();
  letGo();
  await screen.findByText('Order confirmed');
});

test('an order is refreshed at each visit', async () => {
  await app.open({ customer: 'Tom' });
  await app.go('BroadbandServices');
  await screen.findByText('Order confirmed');
  const tom = sandbox.world.customers.find(({ firstName }) => firstName === 'Tom')!;
  // This is the sandbox's own object, so the assignments below change what the next requests
  // return.
  const line = customerServices(sandbox.world, tom).services.find(({ name }) => name === 'BROADBAND')!;

  await app.go('AppSettings');
  // One query fails, and the other one has no broadband service any more.
  sandbox.faults.add({ operation: 'GetServiceGroupOverviews', kind: 'error', times: 1 });
  // The customer now has a home phone and no broadband, and the screen has to follow the query
  // that did answer.
  Object.assign(line, { name: 'HOME_PHONE' });
  await app.go('BroadbandServices');
  await screen.findByText('Your home phone services');

  await app.go('AppSettings');
  // The order has gone live between two visits, so the third visit must list the service instead
  // of the order.
  Object.assign(line, { name: 'BROADBAND', status: 'LIVE', liveSince: sandbox.world.now() });
  await app.go('BroadbandServices');
  await app.pressText('Full Fibre 500 Broadband');
  await waitFor(() => expect(app.route()).toBe('BroadbandDashboard'));
});

test('an order that is late promises neither the date nor the visit that have passed', async () => {
  const tom = sandbox.world.customers.find(({ firstName }) => firstName === 'Tom')!;
  const line = customerServices(sandbox.world, tom).services.find(({ name }) => name === 'BROADBAND')!;
  // Two whole days back is an earlier date at any time of day.
  line.expectedOn = new Date(Date.now() - 48 * 3_600_000);
  await app.open({ customer: 'Tom' });
  await app.go('BroadbandServices');
  await screen.findByText(/^Your order was expected to go live .*late/);
});

test('feedback about the order screen is still there after a refusal and another visit, and can be sent', async () => {
  await app.open({ customer: 'Mei' });
  await app.go('BroadbandServices');
  await app.pressText('👎 No');
  await app.type('TEST_ISSUE_INPUT', 'Show the parcel on a map');
  // The refusal happens once, so the second attempt below goes through.
  sandbox.faults.add({ operation: 'SaveCustomerFeedback', kind: 'error', times: 1 });
  await app.pressText('Submit');
  await screen.findByText('Feedback failed to be sent');
  await app.pressText('Ok');
  await app.goBack();
  await app.go('BroadbandServices');
  // The form is opened again but nothing is typed, so the text that arrives at the end must be the
  // one kept from before.
  await app.pressText('👎 No');
  // Holding the request keeps the form in its sending state long enough to see that the text can't
  // be edited.
  const letGo = sandbox.faults.hold('SaveCustomerFeedback');
  await app.pressText('Submit');
  expect(screen.getByTestId<HTMLTextAreaElement>('TEST_ISSUE_INPUT').readOnly).toBe(true);
  letGo();
  await screen.findByText('Your suggestions have been submitted.');
  expect(backOffice(sandbox.world).feedback[0]).toMatchObject({ freetext: 'Show the parcel on a map' });
});

test('a live service opens its page, and home phones have their own list', async () => {
  await app.open();
  await app.go('BroadbandServices');
  await app.pressText('Full Fibre 500 Broadband');
  await waitFor(() => expect(app.route()).toBe('BroadbandDashboard'));
  await app.go('HomePhoneServices');
  // The text is expected twice, and `getByText` would throw on more than one match.
  await waitFor(() => expect(screen.getAllByText('Your home phone services')).toHaveLength(2));
});

test('a home phone that was ordered by phone is there when the customer returns to the app', async () => {
  await app.open({ customer: 'Leo' });
  await app.go('HomePhoneServices');
  await screen.findByText(/^Over 300,000 customers trust us/);
  await act(async () => phone.set({ isAway: true }));
  const servicesOf = (name: string) =>
    customerServices(
      sandbox.world,
      sandbox.world.customers.find(({ firstName }) => firstName === name)!,
    );
  // The service is added while the app is away, so only a refresh on return can show it.
  servicesOf('Leo').services.push(...servicesOf('Alex').services);
  await act(async () => phone.set({ isAway: false }));
  await screen.findByText('Your home phone services');
});

test('customers without broadband can order it', async () => {
  await app.open({ customer: 'Leo' });
  await app.go('BroadbandServices');
  await app.pressText('Get your QV broadband');
  await waitFor(() => expect(app.route()).toBe('BroadbandAddNewService'));
});

// Either query may hang or fail, and neither case may bring the offer back.
test.each([
  ['FixedLineGetMyServices', 'never'],
  ['FixedLineGetMyServices', 'error'],
  ['GetServiceGroupOverviews', 'never'],
  ['GetServiceGroupOverviews', 'error'],
])('after a possible order, broadband isn’t offered from outdated data: %s, %s', async (operation, kind) => {
  await app.open({ customer: 'Leo' });
  await app.go('BroadbandServices');
  await app.pressText('Get your QV broadband');
  // Added after the first load, so the app still holds the answer from before the order page was
  // opened.
  sandbox.faults.add({ operation, kind });
  await app.goBack();
  expect(app.route()).toBe('BroadbandServices');
  // Checked at once and again after everything has settled, since the offer could flash up from
  // old data or come back once the request has failed.
  expect(screen.queryByText('Get your QV broadband')).toBeNull();
  await settled();
  expect(screen.queryByText('Get your QV broadband')).toBeNull();
});

test('broadband isn’t offered again while the supplier has no details of the order yet', async () => {
  // Taken before the spy replaces it, or the mock would call itself for the requests it passes on.
  const { fetch } = globalThis;
  const answers: Record<string, object> = {
    Orders: { order: null },
    FixedLineGetMyServices: { fixed_line_get_my_services: { __typename: 'FixedLine', services: [] } },
  };
  const sent = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    // The operation is read from the request's JSON body. Only the two operations in `answers` get
    // a made-up response, and the others go to the real `fetch`.
    const operation = /"operationName":"(\w+)"/.exec(String(request?.body))?.[1] ?? '';
    return operation in answers ? Response.json({ data: answers[operation] }) : fetch(address, request);
  });
  await app.open({ customer: 'Nia' });
  await app.go('BroadbandServices');
  await screen.findByText('Order in progress');
  expect(screen.queryByText('Get your QV broadband')).toBeNull();
  sent.mockRestore();
});

test('an order without an appointment says nothing about the engineer’s visit', async () => {
  const tom = sandbox.world.customers.find(({ firstName }) => firstName === 'Tom')!;
  const line = customerServices(sandbox.world, tom).services.find(({ name }) => name === 'BROADBAND')!;
  // Removed before the app opens, so the first answer already lacks the appointment.
  delete line.visit;
  await app.open({ customer: 'Tom' });
  await app.go('BroadbandServices');
  // Waiting for the order comes first, because a page that is still loading has no word about an
  // engineer either.
  await screen.findByText('Order confirmed');
  expect(screen.queryByText(/engineer/)).toBeNull();
});

/**
 * Finds where a block can lead: one target for each option, or the single target of a feedback
 * block. The feedback value "contact" is no target, so it counts as a dead end, like blocks of
 * other kinds.
 */
const targetsOf = (block: Block): Target[] => {
  if ('options' in block) return block.options.map(({ to }) => to);
  return 'feedback' in block && block.feedback !== 'contact' ? [block.feedback] : [];
};

test('the questions lead to every page except the two for links, and never in circles', () => {
  const reached = new Set<string>();
  // Goes depth first, with `path` holding the pages that led here. Two branches may meet on the
  // same page, but a page among its own ancestors is a circle, and the failed check also stops the
  // recursion.
  const walk = (route: string, path: string[]) => {
    expect(path).not.toContain(route);
    reached.add(route);
    // A route without an entry in `pages` leads nowhere further, but still counts as reached.
    const { blocks = [], steps } = pages[route] ?? {};
    for (const target of [...blocks, ...(steps?.pages.flat() ?? [])].flatMap(targetsOf)) {
      if ('route' in target) walk(target.route, [...path, route]);
    }
  };
  walk(BroadbandRoutes.BroadbandActivated, []);
  const missed = Object.values(BroadbandRoutes).filter((route) => !reached.has(route));
  // The order of the two names is the order in which `BroadbandRoutes` declares them.
  expect(missed).toEqual(['BroadbandUnactivated', 'Router']);
});

test('answers about a light of the router can be told apart by their pictures', () => {
  const questions = Object.values(pages)
    .flatMap(({ blocks }) => blocks)
    .flatMap((block) => ('as' in block && block.as === 'lights' ? [block.options] : []));
  // The fixed number keeps the loop below from passing because it found no questions.
  expect(questions).toHaveLength(3);
  for (const options of questions) {
    // A set drops duplicates: three options of which two share a picture give 2 instead of 3.
    expect(new Set(options.map(({ picture }) => picture)).size).toBe(options.length);
  }
});

test('a guide goes forward and back page by page, and ends with the next question', async () => {
  await app.open();
  await app.go('StandardSocket');
  await screen.findByText('1 of 3');
  // The last match is taken, as the screens beneath can have a scrollable element too.
  const page = screen.getAllByTestId('app-navigation-scrollable').at(-1)!;
  // Scrolled down first, or the check for 0 would prove nothing.
  page.scrollTop = 300;
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await app.pressText('Next step');
  // The spy starts on the first page, so exactly one announcement is due after one step.
  expect(announce.mock.calls).toEqual([['Step 2']]);
  expect(page.scrollTop).toBe(0);
  await app.pressText('Next step');
  await screen.findByText('3 of 3');
  // The path is 1, 2, 3, back to 2 and on to 3, where the guide's closing question is answered.
  await act(async () => fireEvent.click(screen.getByTestId('navigation-back-button')));
  await screen.findByText('2 of 3');
  await app.pressText('Next step');
  await app.pressText('No');
  await app.pressText('Next');
  await waitFor(() => expect(app.route()).toBe('EerosDevices'));
});

// The article route is in the history twice here. Going back has to lead to the page just before
// the second article, not to the first article.
test('the way back from an article leads to the question, even if another article led there', async () => {
  await app.open();
  await app.go('SupportArticle', { articleId: '1BtFGFpFX3B0mNfVhOrUTx' });
  await app.pressText('Find out what’s wrong');
  await app.pressText('Problems setting up my router and/or Amazon eeros');
  await app.pressText('Full fibre socket');
  await screen.findByText('How do I set up my premium router with eero devices?');
  expect(app.route()).toBe('SupportArticle');
  await app.goBack();
  expect(app.route()).toBe('RouterSetupProblems');
});

test('the description of a problem is sent in the background, and the response doesn’t change the screen', async () => {
  await app.open();
  await app.go('SubmitIssue');
  await app.type('TEST_ISSUE_INPUT', 'It hums');
  // With the answer held back, reaching the contact page shows that the app doesn't wait for it.
  const letGo = sandbox.faults.hold('SaveCustomerFeedback');
  await app.press('TEST_SUBMIT_ISSUE_BTN');
  expect(app.route()).toBe('Contact');
  await app.goBack();
  // The field is already empty although the request is still open.
  expect(screen.getByTestId<HTMLTextAreaElement>('TEST_ISSUE_INPUT').value).toBe('');
  letGo();
  await settled();
  expect(backOffice(sandbox.world).feedback[0]).toMatchObject({ freetext: 'It hums' });
  // The late answer must not move a customer who has gone back in the meantime.
  expect(app.route()).toBe('SubmitIssue');
});

test('a tip that didn’t help closes, even after a double press', async () => {
  await app.open();
  await app.go('TroubleshootConnection');
  await app.pressText('Move your router');
  const no = screen.getByText('👎 No');
  // Both clicks hit the same element with no wait between them, so an answer that merely toggled
  // the tip would open it again.
  fireEvent.click(no);
  fireEvent.click(no);
  await settled();
  expect(screen.queryByText(/^Try placing your router/)).toBeNull();
});

test('customers can call after advice that didn’t help, even if the contact channels can’t be loaded', async () => {
  await app.open();
  // In place before the page opens, so the channels are missing from the start.
  sandbox.faults.add({ operation: 'GetAvailableChannels', kind: 'error' });
  await app.go('FactoryReset');
  await app.pressText('No');
  await app.pressText('Call');
  // The simulated phone keeps the last number dialled, so the test sees the call without making
  // one.
  await waitFor(() => expect(phone.state.lastDialled).toBe('08000000000'));
});
