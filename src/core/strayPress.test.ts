/*
 * Checks how `isStrayPress` weighs a second press by its distance, its delay and the time at which
 * the screen was drawn. The tested module remembers the last accepted press between calls, so each
 * test first plants one of its own.
 */
import { isStrayPress, lastChange, noteDialogPress } from './strayPress';

const FIRST = 10_000;

test.each([
  ['at once at the same place, on a new screen', { after: 200, dx: 5, drawn: 50 }, true],
  ['at the same place, before the new screen was drawn', { after: 900, dx: 5, drawn: 1000 }, true],
  ['at the same place, on the same screen as on a counter', { after: 200, dx: 5, drawn: -500 }, false],
  ['on a new screen, elsewhere', { after: 200, dx: 60, drawn: 50 }, false],
  [
    'at the same place, on a new screen that has been there for a while',
    { after: 500, dx: 5, drawn: 50 },
    false,
  ],
])(
  'a second press %s is blocked only if it was meant for the previous screen',
  (_, { after, dx, drawn }, isStray) => {
    // A screen drawn at 0 is older than this press and those of the cases before, so the press is
    // accepted and becomes the one to compare with.
    isStrayPress({ x: 350, y: 40, time: FIRST }, 0);
    // Drawn at 10,050, a press at 10,200 comes before the limit of 10,400 and is stray; one at
    // 10,500 isn't.
    expect(isStrayPress({ x: 350 + dx, y: 40, time: FIRST + after }, FIRST + drawn)).toBe(isStray);
  },
);

test('after an answer to a phone’s own dialog, a hasty press anywhere is blocked, and a later one isn’t', () => {
  isStrayPress({ x: 350, y: 40, time: 0 }, 0);
  noteDialogPress();
  const now = performance.now();
  // No frame has run since the dialog, so `lastChange()` is still Infinity here and the screen
  // counts as not yet drawn.
  expect(isStrayPress({ x: 20, y: 600, time: now + 200 }, lastChange())).toBe(true);
  expect(isStrayPress({ x: 20, y: 600, time: now + 600 }, now + 20)).toBe(false);
});
