/** The longest delay, in milliseconds, that still counts as work of the app. */
const SHORT = 50;

const turn = () => new Promise((resolve) => setImmediate(resolve));

/**
 * Delivers answers in rounds: all at once, when the app has nothing left to do but wait for them. The number of rounds
 * is the number of answers that the customer waits for one after the other, however fast the machine is.
 */
export function createRounds() {
  const timers = new Set<number>();
  let waiting: Promise<unknown>[] = [];
  let round: Promise<void> | undefined;
  let count = 0;

  async function endRound() {
    do {
      await Promise.allSettled(waiting);
      await turn();
      await turn();
    } while (timers.size > 0);
    count += 1;
    waiting = [];
    round = undefined;
  }

  return {
    count: () => count,
    /** Whether the app waits for an answer or a short timer. */
    isBusy: () => round !== undefined || timers.size > 0,
    async answer<T>(response: Promise<T>) {
      waiting.push(response);
      round ??= endRound();
      await round;
      return response;
    },
    setTimeout(run: () => void, ms: number) {
      const id = Number(
        setTimeout(() => {
          timers.delete(id);
          run();
        }, ms),
      );
      if (!(ms > SHORT)) timers.add(id);
      return id;
    },
    clearTimeout(id: number) {
      timers.delete(id);
      clearTimeout(id);
    },
  };
}
