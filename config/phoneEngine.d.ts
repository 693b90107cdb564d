// The phones' JavaScript engine has these features beyond the libraries in `tsconfig.phone.json`. It has no
// `toSorted`: write `[...list].sort()`. It also lacks `Object.groupBy`, `Array.fromAsync` and `FinalizationRegistry`.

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
