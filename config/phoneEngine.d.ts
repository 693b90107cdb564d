// What the phones' engine knows beyond ES2022. `toSorted`, `Object.groupBy`, `Array.fromAsync` and
// `FinalizationRegistry` aren't there, and the last two have no short replacement: do without them.

interface Array<T> {
  findLast<S extends T>(test: (value: T, index: number, array: T[]) => value is S): S | undefined;
  findLast(test: (value: T, index: number, array: T[]) => unknown): T | undefined;
  findLastIndex(test: (value: T, index: number, array: T[]) => unknown): number;
  toReversed(): T[];
  with(index: number, value: T): T[];
}

interface ReadonlyArray<T> {
  findLast<S extends T>(test: (value: T, index: number, array: readonly T[]) => value is S): S | undefined;
  findLast(test: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(test: (value: T, index: number, array: readonly T[]) => unknown): number;
  toReversed(): T[];
  with(index: number, value: T): T[];
}
