import type { World } from '../../core/world';
import { cardAccount } from '../data';

export type Winner = { name: string; location: string; amount: number; drawDate: string };
export type Draw = { at: Date; winners: Winner[] };

const DAY = 86_400_000;
/** How long there has been a draw by the time the sandbox starts. */
const DAYS_OF_DRAWS = 600;

const ukDay = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' });
const ukHour = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  hour: 'numeric',
  hour12: false,
});

/** Eleven in the UK on the day of a moment there. */
function drawOn(moment: Date) {
  const inWinter = new Date(`${ukDay.format(moment)}T11:00:00Z`);
  return new Date(inWinter.getTime() - (Number(ukHour.format(inWinter)) - 11) * 3_600_000);
}

/** The draw that a payment takes part in, or that follows on another one. */
export function drawAfter(moment: Date) {
  const draw = drawOn(moment);
  return draw > moment ? draw : drawOn(new Date(draw.getTime() + DAY));
}

const NAMES =
  'Amira Ben Chloe Dev Ella Finn Grace Harry Isla Jay Kate Leo Maya Noah Orla Priya Rhys Sana Tom Zoe'.split(
    ' ',
  );
const PLACES = [
  'Leeds',
  'online',
  'Cardiff',
  'Norwich',
  'online',
  'Glasgow',
  'Bath',
  'York',
  '',
  'Newcastle upon Tyne',
  'Derry',
  'online',
  'Exeter',
];

const pick = <T>(list: readonly T[], seed: number) => list[seed % list.length]!;

/** The same people win on the same day, however often the sandbox starts. */
function strangers(at: Date): Winner[] {
  const day = Math.floor(at.getTime() / DAY);
  return Array.from({ length: 4 + (day % 4) }, (_, place) => {
    const seed = (day * 7919 + place * 104_729) % 1_000_003;
    return {
      name: `${pick(NAMES, seed)} ${String.fromCharCode(65 + (seed % 23))}.`,
      location: pick(PLACES, seed >> 3),
      // Most payments are small ones, and a few are large.
      amount: 350 + Math.round(-Math.log((seed + 1) / 1_000_004) * 2400),
      drawDate: at.toISOString(),
    };
  });
}

/** What a customer has won. */
export const winsOf = (world: World, customer: World['customers'][number]) =>
  cardAccount(world, customer)
    .wallets.flatMap(({ transactions }) => transactions)
    .filter(({ cashbackType }) => cashbackType === 'MAGIC')
    .map(({ at, cashbackAmount, usage }): Winner => ({
      name: `${customer.firstName} ${customer.lastName[0]}.`,
      location: usage === 'ONLINE' ? 'online' : 'Bristol',
      amount: cashbackAmount,
      drawDate: drawAfter(at).toISOString(),
    }));

/** Every draw until now, the latest first, as a customer sees it: among the strangers are the own wins. */
export function draws(world: World, customer: World['customers'][number]): Draw[] {
  const own = winsOf(world, customer);
  const now = world.now();
  const today = drawOn(now);
  const latest = today <= now ? today : drawOn(new Date(today.getTime() - DAY));
  const count = DAYS_OF_DRAWS + Math.floor((latest.getTime() - world.startedAt.getTime()) / DAY);
  return Array.from({ length: count }, (_, daysAgo) => {
    const at = drawOn(new Date(latest.getTime() - daysAgo * DAY));
    const ours = own.filter(({ drawDate }) => drawDate === at.toISOString());
    return { at, winners: [...ours, ...strangers(at)] };
  });
}
