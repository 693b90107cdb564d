export type DeepPartial<T> = { [K in keyof T]?: T[K] extends object ? DeepPartial<T[K]> : T[K] };

type PlainObject = Record<string, unknown>;

export const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Merges `changes` over `base` into a new record. Nested records are merged too, anything else is replaced. */
export function mergeDeep<T extends object>(base: T, changes: DeepPartial<T>): T {
  const merged = { ...base } as PlainObject;
  for (const [key, change] of Object.entries(changes)) {
    const value = merged[key];
    merged[key] = isPlainObject(value) && isPlainObject(change) ? mergeDeep(value, change) : change;
  }
  return merged as T;
}
