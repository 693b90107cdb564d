/** Looks at each interval whether the test holds, until it does or the time is up. Says which of the two it was. */
export async function waitForCondition(test: () => boolean, interval: number, limit = Infinity) {
  for (let waited = 0; !test(); waited += interval) {
    if (waited >= limit) return false;
    await new Promise((resolve) => setTimeout(resolve, interval));
  }
  return true;
}
