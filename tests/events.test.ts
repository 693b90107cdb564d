import { readdirSync } from 'node:fs';
import type { TrackingEvent } from '@/core/analytics/types';

/**
 * The number of event schemas of each vendor in the supplier's registry. Raise it for a new event, which needs a schema
 * there. If two definitions share a name, one of them is lost.
 */
const COUNTS = {
  'ro.zo.va.mirandel': 11,
  'ro.zo.va.auth.sca': 6,
  'ro.zo.va.customer-billing': 15,
  'ro.zo.va.customer-billing.payment-journey': 6,
  'ro.zo.va.customer-billing.direct-debit': 9,
  'ro.zo.va.customer-billing.bill-breakdown': 3,
  'zo.ru.zu.davuredu': 86,
  'ro.zo.va.external.optimizely': 2,
  'ro.zo.va.insurance': 48,
  'ro.zo.va.vorn.quick-links': 1,
  'ro.zo.va.vorn.dashboard': 6,
  'ro.zo.va.help-and-support': 9,
  'ro.zo.va.energy-platform.kelt': 4,
  'ro.zo.va.vorn.switching': 11,
  'ro.zo.va.vorn.support': 2,
  'ro.zo.va.brennick.referrals': 3,
};

it('The app defines every event of the schema registry', () => {
  const catalogues = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('/analytics.ts'))
    .flatMap((file) => Object.values<object>(jest.requireActual(`../src/${file}`)))
    .filter((value) => typeof value === 'object');
  const counts: Record<string, number> = {};
  for (const [name, build] of catalogues.flatMap((catalogue) => Object.entries(catalogue))) {
    if (!name.endsWith('Event')) continue;
    const [event, , { snowplow }] = (build as () => TrackingEvent)();
    const [, vendor = ''] =
      new RegExp(`^iglu:(.+)/${event}/jsonschema/1-0-\\d$`).exec(snowplow!.schema!) ?? [];
    counts[vendor] = (counts[vendor] ?? 0) + 1;
  }
  expect(counts).toEqual(COUNTS);
});
