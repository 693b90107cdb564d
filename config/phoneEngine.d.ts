// What the phones' engine knows beyond the libraries that `tsconfig.phone.json` names. It has no `toSorted`: write
// `[...list].sort()`. Nor has it `Object.groupBy`, `Array.fromAsync` and `FinalizationRegistry`: do without them.

interface WeakRef<T extends WeakKey> {
  deref(): T | undefined;
}
declare const WeakRef: new <T extends WeakKey>(target: T) => WeakRef<T>;

interface Array<T> {
  findLast<S extends T>(test: (value: T, index: number, array: T[]) => value is S): S | undefined;
  findLast(test: (value: T, index: number, array: T[]) => unknown): T | undefined;
  findLastIndex(test: (value: T, index: number, array: T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

interface ReadonlyArray<T> {
  findLast<S extends T>(test: (value: T, index: number, array: readonly T[]) => value is S): S | undefined;
  findLast(test: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(test: (value: T, index: number, array: readonly T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}
