/** The app's short timers, such as the end of a movement, take less. Retries and limits of requests take longer. */
const SHORT = 1000;

const { setTimeout, clearTimeout } = globalThis;

/** The short timers: how many have been set, and those that still run. */
export const pauses = { count: 0, underWay: new Map<unknown, string>() };

type Callback = (...values: unknown[]) => void;
let running: Callback | undefined;

globalThis.setTimeout = ((callback: Callback, delay = 0, ...values: unknown[]) => {
  const timer = setTimeout(() => {
    pauses.underWay.delete(timer);
    running = callback;
    callback(...values);
    running = undefined;
  }, delay);
  // A function that sets its own timer again never ends, such as the heartbeat of the crash reports.
  if (delay < SHORT && callback !== running) {
    pauses.count += 1;
    pauses.underWay.set(timer, `a timer of ${delay} ms`);
  }
  return timer;
}) as typeof setTimeout;

globalThis.clearTimeout = (timer) => {
  pauses.underWay.delete(timer);
  clearTimeout(timer ?? undefined);
};

/** Lets everything happen that is due. */
export const turn = () => new Promise<void>((resolve) => void setTimeout(resolve));
