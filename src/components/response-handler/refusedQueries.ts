const refused = new Set<() => void>();

/** Registers a query that waits for a one-time code. Returns a function that removes it. */
export function addRefusedQuery(retry: () => void) {
  refused.add(retry);
  return () => void refused.delete(retry);
}

/** Sends all waiting queries again. One code is enough for all of them, on whatever screens they are. */
export function retryRefusedQueries() {
  for (const retry of [...refused]) retry();
}
