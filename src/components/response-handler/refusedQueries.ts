const refused = new Set<() => void>();

/** Enters a query that waits for a one-time code. Returns the way out. */
export function addRefusedQuery(retry: () => void) {
  refused.add(retry);
  return () => void refused.delete(retry);
}

/** One code lets all of them through, however many screens and cards have asked for it. */
export function retryRefusedQueries() {
  for (const retry of [...refused]) retry();
}
