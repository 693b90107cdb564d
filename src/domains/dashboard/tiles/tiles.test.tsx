/*
 * Runs the whole app against a sandbox and follows the tiles from Home: what they say, where they
 * lead, how the way back works and what is tracked. The tests compare the full text of a tile,
 * then look at the current route and at the screens stacked in the Services tab.
 */
import { screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { RootNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { dashboardInteractionsAmount, wasSurveyOpenedAtom } from '../feedback/atoms';

const app = testApp();

const flags = { service_dashboard_and_home_page: true, feedback_modal_dashboard: false };
/**
 * Waits, because a tile has its test ID only once loading is over.
 */
const tile = (label: string) => screen.findByTestId(`service-tile-${label}`);
/**
 * The first root route holds the tabs, and the Services tab holds its own stack. The result is
 * undefined if that tab has no state yet.
 */
const screensOfServices = () => {
  const tabs = RootNavigation.getRootState()?.routes[0]?.state;
  const services = tabs?.routes.find(({ name }) => name === 'Services')?.state;
  return services?.routes.map(({ name }) => name);
};

// The store outlives a test, and a press counts only while the amount is 0.
beforeEach(() => {
  store.set(dashboardInteractionsAmount, 0);
  store.set(wasSurveyOpenedAtom, true);
});

// The text is title, state and link run together, as in 'Energy' + 'Live ' + 'Submit a reading'.
// Alex's tiles have no state because none of his services is new.
test.each([
  ['Alex', 'EnergySubmit a reading', 'BroadbandSee your service'],
  ['Tom', 'EnergyLive Submit a reading', 'BroadbandOn its way Track your order'],
  ['Leo', 'EnergyAdd energy', 'BroadbandAdd broadband'],
])(
  'the tiles of %s show the states of the services if one of them is new',
  async (customer, energy, broadband) => {
    await app.open({ customer, flags });
    expect((await tile('energy')).textContent).toBe(energy);
    expect((await tile('broadband')).textContent).toBe(broadband);
  },
);

test('if the query fails, the tiles still open the services', async () => {
  // Set before the app opens, so that the very first query fails.
  app.sandbox.faults.add({ operation: 'GetDashboardServices', kind: 'error' });
  await app.open({ flags });
  expect((await tile('mobile')).textContent).toBe('Mobile');
  await app.press('service-tile-mobile');
  expect(app.route()).toBe('Mobiles');

  // Home asks again at the next visit. Meanwhile the tiles stay.
  app.sandbox.faults.clear();
  // Keeps the repeated query waiting, so the tiles can be looked at before its answer.
  const letGo = app.sandbox.faults.hold('GetDashboardServices');
  await app.goBack();
  // Looks at once and does not wait, so a placeholder shown during the repeat would fail here.
  expect(screen.getByTestId('service-tile-mobile').textContent).toBe('Mobile');
  letGo();
  await waitFor(async () => expect((await tile('mobile')).textContent).not.toBe('Mobile'));
  // The failure already ended the loading, so the later success must not send a second event.
  expect(await app.events('app_dashboard_displayed')).toHaveLength(1);
});

// The rows cover both the general way back and the button in the header.
test.each([
  ['energy', 'SubmitAReading', app.goBack],
  ['broadband', 'BroadbandServices', () => app.press('navigation-back-button')],
  ['mobile', 'Mobiles', app.goBack],
  ['insurance', 'InsuranceServices', () => app.press('navigation-back-button')],
])('the way back from %s removes it from its tab and leads Home', async (label, route, goBack) => {
  await app.open({ flags });
  await app.press(`service-tile-${label}`);
  expect(app.route()).toBe(route);
  // The list lies below the opened screen, although the customer came from Home.
  expect(screensOfServices()).toEqual(['ServicesList', route]);
  await goBack();
  expect(app.route()).toBe('Dashboard');
  expect(screensOfServices()).toEqual(['ServicesList']);
});

test('after a customer leaves a tile’s screen by the tab bar, the Services tab shows its first screen', async () => {
  await app.open({ flags });
  await app.press('service-tile-energy');
  await app.press('navigation-tab-Support');
  expect(app.route()).toBe('HelpAndSupport');
  // The screen is gone as soon as the customer leaves, before the Services tab is pressed.
  expect(screensOfServices()).toEqual(['ServicesList']);
  await app.press('navigation-tab-Services');
  expect(app.route()).toBe('ServicesList');
});

// The earlier visit from Home must not leave a trace that sends the later way back to Home.
test('a screen that was opened from the list of services leads back there, even after a visit from Home', async () => {
  await app.open({ flags });
  await app.press('service-tile-energy');
  await app.press('navigation-tab-Services');
  await waitFor(() => expect(app.route()).toBe('ServicesList'));
  await app.press('service-tab-energy');
  await app.goBack();
  expect(app.route()).toBe('ServicesList');
});

test('presses count once for the survey, and their events have the states of the tiles', async () => {
  await app.open({ flags });
  for (let time = 0; time < 2; time += 1) {
    await app.press('service-tile-energy');
    await app.goBack();
  }
  // Two presses leave the amount at 1, though both send their event.
  expect(store.get(dashboardInteractionsAmount)).toBe(1);
  const [clicked] = await app.events('energy_tile_status_clicked', 2);
  expect(clicked?.contexts).toContainEqual(
    expect.objectContaining({
      data: expect.objectContaining({ energy_status: 'LIVE', broadband_status_copy: 'Live' }),
    }),
  );
  expect(await app.events('app_dashboard_displayed')).toHaveLength(1);
});
