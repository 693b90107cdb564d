/** A phone has the SDK at hand, and its crashes are caught from the start. */
export function beforeSdk(load: () => void, _report: (error: unknown) => void) {
  load();
  return () => {};
}
