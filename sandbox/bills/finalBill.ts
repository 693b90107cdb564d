import { setTimeout } from 'node:timers';
import type { Customer } from '../customers';
import type { World } from '../core/world';
import { acceptedReads, type Meter } from '../energy/data';
import { pushTo } from '../phone/messages';
import { addFinalBill, billing } from './data';

/** Time from the last meter reading to the final bill. */
const WRITING_TIME = 15_000;
const PENCE_A_UNIT = 27;

/** The customer has moved out, the last reading has arrived, and there is no final bill yet. */
const isDue = (world: World, customer: Customer, meter: Meter) =>
  meter.endsOn !== undefined &&
  acceptedReads(meter).at(-1)!.readAt >= meter.endsOn &&
  !billing(world, customer).bills.some(({ leftHome }) => leftHome);

/** Creates the final bill if it is due, and sends the customer a push message. */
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

/** Schedules the final bill if this meter's last reading has just arrived. */
export function expectFinalBill(world: World, customer: Customer, meter: Meter) {
  if (isDue(world, customer, meter)) {
    setTimeout(() => writeFinalBill(world, customer, meter), WRITING_TIME).unref();
  }
}
