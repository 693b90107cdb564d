/*
 * Tests the services list in the running app: its subtitles, offers and links, and how it takes up
 * changes between visits. Most tests prepare the sandbox first, by altering a customer's services
 * or making queries fail, and then compare the texts that rows() collects. These join title,
 * subtitle and badge without spaces, as in "EnergyMeter readings".
 */
import { screen, waitFor, within } from '@testing-library/react';
import { customerServices } from '@sandbox/services/data';
import { testApp } from '@tests/support/app';
import { ukTime } from '@/components/formatters/ukTime';

const app = testApp();

/**
 * The tests change the records returned here and expect the app to show the change, so these must
 * be the sandbox's own objects and not copies.
 */
const customer = (name: string) => {
  const found = app.sandbox.world.customers.find(({ firstName }) => firstName === name)!;
  return customerServices(app.sandbox.world, found);
};

/** The texts of the rows, once everything has loaded. */
async function rows() {
  await app.press('navigation-tab-Services');
  // The badge needs both the insurance row, which waits for homePhone.isReady, and the result of
  // the eligibility query. A customer without an offer would make this wait fail.
  await screen.findByText(/Offers$/);
  return within(screen.getByTestId('services-page'))
    .getAllByRole('listitem')
    .map(({ textContent }) => textContent);
}

// Orders are still shown 60 days after joining and no longer after 61, which fixes the limit to
// the day. With onboarding_journeys off, they aren't shown even after one day.
test.each([
  [60, {}, ['Order in progress', 'Order in progress']],
  [61, {}, ['Services', 'Services']],
  [1, { onboarding_journeys: false }, ['Services', 'Services']],
])('%d days after joining, with the flags %j, orders read %j', async (days, flags, [broadband, phone]) => {
  const record = customer('Tom');
  record.signedUpOn = ukTime(Date.now(), (clock) => clock.subtract(days, 'day')).toDate();
  // getServiceState takes an order with a valid date as confirmed, so the dates are removed to
  // keep these orders in progress.
  for (const service of record.services) service.expectedOn = undefined;
  await app.open({ customer: 'Tom', flags });
  expect(await rows()).toEqual([
    'EnergyMeter readings',
    'MobileUsage & settings',
    `Broadband${broadband}`,
    `Home Phone${phone}`,
    // A pending policy is shown to old customers too.
    'InsuranceOrder in progressLimited Offers',
  ]);
});

test.each([
  ['Ruth', 'Limited Offers'],
  ['Leo', 'New Offers'],
])('%s has no home phone line, and sees %s', async (name, offer) => {
  await app.open({ customer: name });
  const all = await rows();
  // Energy, mobile, broadband and insurance. A home phone row would make it five.
  expect(all).toHaveLength(4);
  expect(all.at(-1)).toBe(`InsuranceServices${offer}`);
});

test('a row leads to its service, and back to the list', async () => {
  await app.open();
  await app.press('navigation-tab-Services');
  for (const [row, route] of [
    ['energy', 'SubmitAReading'],
    ['mobile', 'Mobiles'],
    ['broadband', 'BroadbandServices'],
    ['home-phone', 'HomePhoneServices'],
    ['insurance', 'InsuranceServices'],
  ]) {
    await app.press(`service-tab-${row}`);
    expect(app.route()).toBe(route);
    // Each row starts from the list, so the test has to return there before it presses the next
    // one.
    await app.goBack();
    expect(app.route()).toBe('ServicesList');
  }
});

test('the state of the orders is refreshed at each visit', async () => {
  const { services } = customer('Tom');
  for (const service of services) service.expectedOn = undefined;
  await app.open({ customer: 'Tom' });
  expect(await rows()).toEqual(
    expect.arrayContaining(['BroadbandOrder in progress', 'Home PhoneOrder in progress']),
  );
  // Leaves the tab before the orders change, so that the next visit has something new to fetch.
  await app.press('navigation-tab-Home');
  for (const service of services)
    Object.assign(service, { status: 'LIVE', liveSince: app.sandbox.world.now() });
  // Each attempt opens the tab and reads the rows again, as the earlier texts can still be there
  // while the refresh runs.
  await waitFor(async () =>
    expect(await rows()).toEqual(expect.arrayContaining(['BroadbandServices', 'Home PhoneServices'])),
  );
});

test('a home phone line that was ordered elsewhere has its row at the next visit', async () => {
  await app.open({ customer: 'Ruth' });
  expect(await rows()).toHaveLength(4);
  await app.press('navigation-tab-Home');
  // Gives Ruth the home phone line of Alex after her first visit, which had shown four rows.
  customer('Ruth').services.push(...customer('Alex').services.filter(({ name }) => name === 'HOME_PHONE'));
  await app.press('navigation-tab-Services');
  await screen.findByText('Home Phone');
});

test('failed queries leave the rows with their usual texts', async () => {
  // The eligibility query isn't among those that fail, so the offer still appears and rows() can
  // finish. Without policy counts, Tom's pending policy no longer shows and the subtitle reads
  // "Services".
  for (const operation of ['GetServiceGroupOverviews', 'Orders', 'InsurancePolicyCount']) {
    app.sandbox.faults.add({ operation, kind: 'error' });
  }
  await app.open({ customer: 'Tom' });
  expect(await rows()).toEqual([
    'EnergyMeter readings',
    'MobileUsage & settings',
    'BroadbandServices',
    'Home PhoneServices',
    'InsuranceServicesLimited Offers',
  ]);
});
