type Callback = (...values: unknown[]) => void;

declare global {
  /** How many short timers there have been, and the pending ones. */
  var shortTimers: { count: number; pending: Map<unknown, string>; turn: () => Promise<void> };
}

/**
 * Records short timers in `shortTimers`. Playwright sends this function to the browser as text, so it can't use anything
 * outside itself.
 */
export function watchTimers() {
  const { setTimeout, clearTimeout } = globalThis;
  /** Animations and debounces are shorter. Retries and the limits of requests are longer. */
  const LIMIT = 1000;
  let running: Callback | undefined;
  const timers = (globalThis.shortTimers = {
    count: 0,
    pending: new Map<unknown, string>(),
    /** Waits for one turn of the event loop. */
    turn: () => new Promise<void>((resolve) => void setTimeout(resolve)),
  });

  globalThis.setTimeout = ((callback: Callback, delay = 0, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      timers.pending.delete(timer);
      running = callback;
      callback(...values);
      running = undefined;
    }, delay);
    // A callback that starts its own timer again never ends, such as the heartbeat of the crash reporter.
    if (delay < LIMIT && callback !== running) {
      timers.count += 1;
      timers.pending.set(timer, `a timer of ${delay} ms`);
    }
    return timer;
  }) as typeof setTimeout;

  globalThis.clearTimeout = (timer) => {
    timers.pending.delete(timer);
    clearTimeout(timer ?? undefined);
  };
}
