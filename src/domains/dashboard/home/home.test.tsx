/*
 * Runs the whole app against a sandbox and checks what a customer meets on Home: the message
 * cards, the pop-ups, the back key and the way into a Direct Debit. The tests open the app as one
 * customer, change the sandbox's world, the phone or the store, and then look at the screen. What
 * the app has reported is read back from the customer's messages in the sandbox or from its
 * request log. Reports and screen changes come with a delay, so most are waited for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { billing } from '@sandbox/bills/data';
import { customerMessages } from '@sandbox/messaging/data';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { formatPenceToPounds } from '@/components/formatters';
import { BillsRoutes } from '@/domains/bills/routeNames';

const { sandbox, open, press, go, goBack, route } = testApp();
/**
 * Picked by position: the first, third and fifth customer of the sandbox's world. A new order
 * there would give these tests other customers and other cards.
 */
const [alex, , sam, , grace] = sandbox.world.customers;
/**
 * Looks the messages up again at each call, so that a check inside waitFor sees what has arrived
 * since its last try.
 */
const received = (customer = alex!) => customerMessages(sandbox.world, customer);
const pressBackKey = () => act(async () => phone.pressBack());

/** Gives all elements a size, which they don't have in tests, and scrolls, so that they count as visible. */
async function look() {
  // Everything gets the same box at the top left, so an element's real place in the list makes no
  // difference here.
  const box = { x: 0, y: 0, top: 0, left: 0, width: 390, height: 100 } as DOMRect;
  jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(box);
  // The box has to be in place before this event, so that whatever measures on a scroll already
  // finds a size.
  for (const area of screen.getAllByTestId('app-navigation-scrollable')) fireEvent.scroll(area);
}

// Takes back the box from look(), which would otherwise give sizes to the elements of later tests
// too.
afterEach(jest.restoreAllMocks);

test('cards are shown in their places, by priority', async () => {
  await open();
  const notifications = await screen.findAllByTestId(/^notification-acc/);
  // Compares the whole array, so this checks the order and also that there is no third
  // notification on Home.
  expect(notifications.map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining(`${formatPenceToPounds(billing(sandbox.world, alex!).balancePence)} is due`),
    expect.stringContaining('Time for a meter reading'),
  ]);
  expect(screen.getByText('Bring a friend')).toBeTruthy();
  // This card belongs to the notification centre. While the bell is there, Home only counts such
  // cards: three of them give the label below.
  expect(screen.queryByText('Your latest bill is ready')).toBeNull();
  expect(screen.getByRole('button', { name: 'Notifications, 3' })).toBeTruthy();
});

test('a message about a bill is gone when the customer returns after paying it elsewhere', async () => {
  await open();
  await screen.findByText(/ is due$/);
  act(() => phone.set({ isAway: true }));
  // Paid directly in the sandbox, so the app can't know of it by itself. The return from the
  // background runs the effect in PrepareHome again, which fetches the cards.
  billing(sandbox.world, alex!).balancePence = 0;
  act(() => phone.set({ isAway: false }));
  await waitFor(() => expect(screen.queryByText(/ is due$/)).toBeNull());
});

test('without the bell, Home lists the cards of the notification centre', async () => {
  // Turning off this one flag removes the bell and makes Notifications put the centre's cards
  // before its own, under a heading.
  await open({ flags: { service_dashboard_and_home_page: false } });
  await screen.findByText('Your latest bill is ready');
  expect(screen.getByText('Notifications')).toBeTruthy();
  expect(screen.queryByTestId('notification-bell')).toBeNull();
});

test('a card is reported as seen once, when it comes into view, even after another login', async () => {
  await open();
  await screen.findByText('Time for a meter reading');
  await look();
  await waitFor(() => expect(received().impressions.size).toBe(4));
  await press('notification-bell');
  await goBack();
  // The second of three looks: at the first visit, after coming back from the notification centre,
  // and after a new login. Together they may report a card only once.
  await look();
  await act(logout);
  act(() => void logIn(sandbox));
  await screen.findByText('Time for a meter reading');
  await look();
  await press('notification-acc-1001-1');
  await waitFor(() => expect(received().clicks).toEqual(['acc-1001-1']));
  // Counted in the request log, where a repeated report would be one more event. A request's body
  // is a list of events, so the bodies are flattened before the count.
  const sent = sandbox.log.list().filter(({ name }) => name === '/messaging/events');
  const impressions = sent.flatMap(({ body }) => body as { card: string; event: string }[]);
  expect(
    impressions.filter(({ card, event }) => card === 'acc-1001-1' && event === 'impression'),
  ).toHaveLength(1);
  expect(route()).toBe(BillsRoutes.Bills);
});

test('pop-ups open one after another, and never again', async () => {
  await open({ customer: 'Grace' });
  await screen.findByText('You both get £50');
  expect(screen.queryByText('Your mobile belongs here too')).toBeNull();
  await press('pop-up-later');
  await screen.findByText('Your mobile belongs here too');
  expect(screen.getByText('Find out more')).toBeTruthy();
  // The back key closes the open sheet, and not the app.
  const name = () => screen.getByTestId('pop-up').closest('[role=dialog]')?.getAttribute('aria-label');
  // Makes sure that the second pop-up is the one in the open sheet before the back key is pressed.
  await waitFor(() => expect(name()).toBe('Your mobile belongs here too'));
  await pressBackKey();
  await waitFor(() => expect(screen.queryByTestId('pop-up')).toBeNull());
  // With no pop-up open, the same key on Home would close the app and set isAway to true.
  expect(phone.state.isAway).toBe(false);
  // Both ways of closing count as a dismissal: the button for the first pop-up, the back key for
  // the second. Neither counts as a click.
  await waitFor(() => expect([...received(grace).dismissals]).toEqual(['acc-1005-1', 'acc-1005-2']));
  expect(received(grace).clicks).toEqual([]);
  expect(received(grace).impressions.size).toBe(2);

  await act(logout);
  act(() => void logIn(sandbox, grace));
  // Waits for another card of the same customer first. Without that, the missing pop-up could just
  // mean that the cards haven't loaded yet.
  await screen.findByText("Your last payment didn't go through");
  expect(screen.queryByTestId('pop-up')).toBeNull();
});

test('a pop-up that opens a screen is dismissed, and the next one waits on Home', async () => {
  await open({ customer: 'Grace' });
  await screen.findByText('You both get £50');
  // The press leads away from Home, and useDashboard gives out no pop-ups while Home isn't
  // focused. So the second one can open only after the way back.
  await press('pop-up-action');
  await waitFor(() => expect(route()).toBe('ReferAFriend'));
  await waitFor(() => expect(received(grace).clicks).toEqual(['acc-1005-1']));
  await waitFor(() => expect(screen.queryByTestId('pop-up')).toBeNull());
  await pressBackKey();
  await screen.findByText('Your mobile belongs here too');
});

test('no pop-up opens while the customer still has to choose the app lock', async () => {
  await open({ customer: 'Grace' });
  await screen.findByTestId('pop-up');
  // Configured, but with enabled still null, is what useDashboard takes for an open choice, so its
  // list of pop-ups becomes empty. Any answer, even false as below, ends that state.
  act(() => store.set(secureAccessAtom, { configured: true, enabled: null }));
  await waitFor(() => expect(screen.queryByTestId('pop-up')).toBeNull());
  act(() => store.set(secureAccessAtom, { enabled: false }));
  await screen.findByTestId('pop-up');
});

test('if the cards can’t be loaded, Home shows a notice', async () => {
  sandbox.faults.add({ path: '/messaging/cards', kind: 'status' });
  await open();
  await screen.findByText("We're getting your messages ready");
});

test('the next customer on the phone doesn’t see the cards of the last one', async () => {
  await open();
  await screen.findByText('Time for a meter reading');
  await act(logout);
  act(() => void logIn(sandbox, sam));
  await screen.findByTestId('dashboard-screen');
  expect(screen.queryByText('Time for a meter reading')).toBeNull();
  const asked = sandbox.log.list().filter(({ name }) => name === '/messaging/cards');
  // Exactly one request for each customer, in the order of their logins. A request under the first
  // customer's id after the log-out would make the list longer.
  expect(asked.map(({ headers }) => headers.customer)).toEqual([alex!.id, sam!.id]);
});

test('the back key on Home closes the app', async () => {
  await open();
  await pressBackKey();
  // The sandboxed phone shows a closed app as being away.
  expect(phone.state.isAway).toBe(true);
});

test('a Direct Debit from Home starts with the first step, and its steps stay in the tab', async () => {
  await open();
  await go('DashboardDirectDebitModal');
  await waitFor(() => expect(route()).toBe('DashboardDirectDebitSetup'));
  await go('DashboardDirectDebitLegalAgreements');
  await waitFor(() => expect(route()).toBe('DashboardDirectDebitLegalAgreements'));
  // A single root route means that the steps were opened by the tab's own navigator and not on top
  // of the tabs.
  expect(RootNavigation.getRootState()?.routes).toHaveLength(1);
});
