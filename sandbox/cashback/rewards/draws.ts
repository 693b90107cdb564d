import type { World } from '../../core/world';
import { cardAccount } from '../data';
import { drawAfter, drawOn, latestDraw } from './drawTimes';

export type Winner = { name: string; location: string; amount: number; drawDate: string };
type Draw = { at: Date; winners: Winner[] };

const DAY = 86_400_000;
/** How many daily draws there were before the sandbox started. */
const DAYS_OF_DRAWS = 600;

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

/** The other winners of a draw. They follow from the date, so they stay the same after a restart. */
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

/** All draws so far, the latest first. The customer's own wins come first among the winners. */
export function draws(world: World, customer: World['customers'][number]): Draw[] {
  const own = winsOf(world, customer);
  const latest = latestDraw(world.now());
  const count = DAYS_OF_DRAWS + Math.floor((latest.getTime() - world.startedAt.getTime()) / DAY);
  return Array.from({ length: count }, (_, daysAgo) => {
    const at = drawOn(new Date(latest.getTime() - daysAgo * DAY));
    const ours = own.filter(({ drawDate }) => drawDate === at.toISOString());
    return { at, winners: [...ours, ...strangers(at)] };
  });
}
