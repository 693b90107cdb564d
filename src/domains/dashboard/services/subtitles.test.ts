/*
 * Checks which subtitle broadband gets for different orders, with the clock held at a fixed
 * moment. Each row of the table gives a set of services and the exact text expected for it.
 */
import type { OrdersQuery } from '@/core/graphql/services.generated';
import { configureDates } from '@/shell/start/configureDates';
import { getBroadbandSubtitle } from './subtitles';

configureDates();
// The clock stands at 14:00, so 15:00 and 09:00 on the same day fall on either side of it.
beforeEach(() => jest.useFakeTimers({ now: new Date('2025-01-02T14:00:00Z') }));
afterEach(() => jest.useRealTimers());

const broadband = {
  serviceType: 'BROADBAND',
  product: 'Full Fibre 500 Broadband',
  serviceStatus: 'IN_PROGRESS',
  estimatedDate: null,
};
/**
 * Keeps the BROADBAND type, so a line is not told apart by that. If it were taken for broadband,
 * its date would show.
 */
const line = { ...broadband, product: 'Home Phone', estimatedDate: '2025-02-01 09:00:00' };

test.each([
  ['no order', null, 'Services'],
  ['an order without a date', [broadband], 'Order in progress'],
  ['an unreadable date', [{ ...broadband, estimatedDate: 'soon' }], 'Order in progress'],
  ['tomorrow', [{ ...broadband, estimatedDate: '2025-01-03 09:00:00' }], 'Est. live on 3rd Jan 2025'],
  ['later today', [{ ...broadband, estimatedDate: '2025-01-02 15:00:00' }], 'Est. live on 2nd Jan 2025'],
  ['earlier today', [{ ...broadband, estimatedDate: '2025-01-02 09:00:00' }], 'Services'],
  ['a live service', [{ ...broadband, serviceStatus: 'FULFILLED' }], 'Services'],
  ['a home phone line only', [line], 'Services'],
  ['a line and broadband', [line, broadband], 'Order in progress'],
])('the subtitle of broadband with %s', (_, services, subtitle) => {
  expect(getBroadbandSubtitle(services && ({ services } as OrdersQuery['order']))).toBe(subtitle);
});
