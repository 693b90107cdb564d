import { setTimeout } from 'node:timers';
import type { Customer } from '../customers';
import type { World } from '../core/world';
import { acceptedReads, type Meter } from '../energy/data';
import { pushTo } from '../phone/messages';
import { addFinalBill, billing } from './data';

/** How long a bill takes once everything for it is there. */
const WRITING_TIME = 15_000;
const PENCE_A_UNIT = 27;

/** The meter of a home that the customer has left, with its last reading in, and no bill from it yet. */
const isDue = (world: World, customer: Customer, meter: Meter) =>
  meter.endsOn !== undefined &&
  acceptedReads(meter).at(-1)!.readAt >= meter.endsOn &&
  !billing(world, customer).bills.some(({ leftHome }) => leftHome);

/** Writes the bill that a home's last reading was missing for, and tells the customer. */
export function writeFinalBill(world: World, customer: Customer, meter: Meter) {
  if (!isDue(world, customer, meter)) return;
  const [before, last] = acceptedReads(meter).slice(-2);
  const units = Object.entries(last!.values).reduce(
    (sum, [id, value]) => sum + value - before!.values[id]!,
    0,
  );
  const home = meter.address.addressLine1;
  const lastDay = meter.endsOn!.toLocaleDateString('en-GB', {
    timeZone: 'Europe/London',
    day: 'numeric',
    month: 'long',
  });
  addFinalBill(world, customer, home, {
    name: `Electricity until ${lastDay}, by your last reading`,
    pence: units * PENCE_A_UNIT,
  });
  pushTo(world, customer, {
    notification: {
      title: 'Your final bill is ready',
      body: `It has all that you used at ${home}, up to your last reading.`,
    },
    data: { link: 'larkspire://bills' },
  });
}

/** Has the final bill written, if this meter's reading was what it waited for. */
export function expectFinalBill(world: World, customer: Customer, meter: Meter) {
  if (isDue(world, customer, meter)) {
    setTimeout(() => writeFinalBill(world, customer, meter), WRITING_TIME).unref();
  }
}
