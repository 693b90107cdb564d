/*
 * Checks that the newest draw lists the demo customer's own win first, at different times of day
 * and around both clock changes.
 */
import { createSandbox } from '../../core/sandbox';
import { draws } from './draws';

test.each([
  'just before a draw, 2026-12-24T10:59:00Z',
  'at a draw, 2026-12-24T11:00:00Z',
  'half an hour after a draw, 2026-12-24T11:30:00Z',
  'in the evening, 2026-12-24T22:00:00Z',
  'after the clocks went forward, 2026-03-29T10:30:00Z',
  'after the clocks went back, 2026-10-25T11:30:00Z',
])('the demo customer has won in the latest draw: %s', (moment) => {
  // The text before the comma only names the case. The part after it sets the sandbox's clock.
  const { world } = createSandbox({ now: moment.split(', ')[1] });
  expect(draws(world, world.customers[0]!)[0]!.winners[0]!.name).toBe('Alex M.');
});
