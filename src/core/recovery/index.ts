const asks = new Set<() => void>();

/**
 * Registers a failed request. It is repeated when it may succeed: the connection returns, the app comes to the front
 * or another screen opens. Returns the function that removes it.
 */
export function onRecovery(ask: () => void) {
  asks.add(ask);
  return () => void asks.delete(ask);
}

export function askForMissing() {
  for (const ask of [...asks]) ask();
}
