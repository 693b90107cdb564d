/*
 * Checks who counts as a prepay customer, first with hand-made services on the bare predicate,
 * then in the running app. There, Ruth gets the card and can use it, while the default customer
 * doesn't see it.
 */
import { screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';
import { buildSettings } from '@/core/buildSettings';
import { isThereAnyPrepayService } from './usePrepayCustomer';

const app = testApp();

/**
 * The parameter is optional, so undefined has to be removed before the element type can be taken.
 */
type Service = NonNullable<Parameters<typeof isThereAnyPrepayService>[0]>[number];

/**
 * Leaving prepay out and passing null give different services: service('Gas') has a null tariff,
 * while service('Gas', null) has the tariff { prepay: null }.
 */
const service = (kind: 'Electricity' | 'Gas' | 'Fit', prepay?: boolean | null): Service => ({
  __typename: `EnergyMR${kind}Service`,
  id: kind,
  tariff: prepay === undefined ? null : { prepay },
});

test.each([
  ['no response', undefined, false],
  ['no service', [], false],
  ['credit electricity and prepay gas', [service('Electricity', false), service('Gas', true)], true],
  ['a feed-in tariff only', [service('Electricity', false), service('Fit', true)], false],
  ['tariffs that say nothing of it', [service('Electricity'), service('Gas', null)], false],
])('with %s, the customer has a prepay service: %s', (_, services, isPrepay) => {
  expect(isThereAnyPrepayService(services)).toBe(isPrepay);
});

test('a prepay customer can open the payment partner’s page, and the meters', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await app.open({ customer: 'Ruth' });
  await app.press('EnergyCardTopupButton');
  await waitFor(() => expect(phone.state.opened).toEqual([buildSettings.prepayTopUpUrl]));
  expect(app.route()).toBe('Dashboard');
  await app.press('EnergyCardContainer');
  expect(app.route()).toBe('MetersList');
  await app.goBack();
  expect(app.route()).toBe('Dashboard');
});

test('other customers aren’t offered to top up', async () => {
  await app.open();
  await app.press('navigation-tab-Services');
  // queryByTestId doesn't wait, so the test first waits for a row of the Services tab to appear.
  await screen.findByText('Home Phone');
  expect(screen.queryByTestId('EnergyCardContainer')).toBeNull();
});
