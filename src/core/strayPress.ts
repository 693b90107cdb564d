/** Within these milliseconds and points of the first press, a second one belongs to a double press. */
const HASTE = 400;
const REACH = 32;

type Press = { x: number; y: number; time: number };

let last: Press = { x: 0, y: 0, time: -Infinity };

/**
 * Whether a press was meant for something that has left the display: another press at the same place came before, and
 * the pressed screen was only drawn after that one. `time` is the moment of the touch, since a busy phone handles it
 * late.
 */
export function isStrayPress(press: Press, drawnAt: number): boolean {
  const isSamePlace = !(Math.hypot(press.x - last.x, press.y - last.y) >= REACH);
  const isStray = isSamePlace && last.time < drawnAt && press.time < Math.max(last.time + HASTE, drawnAt);
  if (!isStray) last = press;
  return isStray;
}

let changedAt = -Infinity;

/** Phones only: when the display last changed to another screen, or a sheet or dialog opened or closed. */
export const lastChange = () => changedAt;

export function noteChange() {
  changedAt = Infinity;
  requestAnimationFrame(() => (changedAt = performance.now()));
}

/** Phones don't tell the app where their own dialogs were pressed, so the next press counts as one at the same place. */
export function noteDialogPress() {
  last = { x: NaN, y: NaN, time: performance.now() };
  noteChange();
}
