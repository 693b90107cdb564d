/** Polls the test at the given interval. Resolves to false if it still fails at the limit. */
export async function waitForCondition(test: () => boolean, interval: number, limit = Infinity) {
  for (let waited = 0; !test(); waited += interval) {
    if (waited >= limit) return false;
    await new Promise((resolve) => setTimeout(resolve, interval));
  }
  return true;
}
