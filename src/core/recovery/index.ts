const asks = new Set<() => void>();

/**
 * Enters a question whose answer is missing, to be asked again when there is hope: the connection returns, the app
 * comes to the front or another screen opens. Returns the way out.
 */
export function onRecovery(ask: () => void) {
  asks.add(ask);
  return () => void asks.delete(ask);
}

export function askForMissing() {
  for (const ask of [...asks]) ask();
}
