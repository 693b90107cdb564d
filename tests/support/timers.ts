type Callback = (...values: unknown[]) => void;

declare global {
  /** The short timers of this page: how many have been set, and those that still run. */
  var shortTimers: { count: number; underWay: Map<unknown, string>; turn: () => Promise<void> };
}

/** Keeps `shortTimers`. Browsers get this function as text, so that it uses nothing from outside. */
export function watchTimers() {
  const { setTimeout, clearTimeout } = globalThis;
  /** The end of a movement and the like come sooner. Retries and limits of requests come later. */
  const SHORT = 1000;
  let running: Callback | undefined;
  const timers = (globalThis.shortTimers = {
    count: 0,
    underWay: new Map<unknown, string>(),
    /** Lets everything happen that is due. */
    turn: () => new Promise<void>((resolve) => void setTimeout(resolve)),
  });

  globalThis.setTimeout = ((callback: Callback, delay = 0, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      timers.underWay.delete(timer);
      running = callback;
      callback(...values);
      running = undefined;
    }, delay);
    // A function that sets its own timer again never ends, such as the heartbeat of the crash reports.
    if (delay < SHORT && callback !== running) {
      timers.count += 1;
      timers.underWay.set(timer, `a timer of ${delay} ms`);
    }
    return timer;
  }) as typeof setTimeout;

  globalThis.clearTimeout = (timer) => {
    timers.underWay.delete(timer);
    clearTimeout(timer ?? undefined);
  };
}
