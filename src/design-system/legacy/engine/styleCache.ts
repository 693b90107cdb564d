/** A cache with owners. All values of an owner can be removed together. */
export class Cache {
  private readonly tables = new Map<unknown, Map<unknown, unknown>>();

  set(owner: unknown, key: unknown, value: unknown): this {
    const table = this.tables.get(owner) ?? new Map<unknown, unknown>();
    this.tables.set(owner, table.set(key, value));
    return this;
  }

  has(owner: unknown, key: unknown): boolean {
    return this.tables.get(owner)?.has(key) ?? false;
  }

  get(owner: unknown, key: unknown): unknown {
    return this.tables.get(owner)?.get(key);
  }

  /** Returns the cached value, or computes it first. */
  use<T>(owner: unknown, key: unknown, compute: () => T): T {
    if (!this.has(owner, key)) this.set(owner, key, compute());
    return this.get(owner, key) as T;
  }

  delete(owner: unknown, key: unknown): boolean {
    return this.tables.get(owner)?.delete(key) ?? false;
  }

  clear(owner: unknown): boolean {
    return this.tables.delete(owner);
  }

  purge(): void {
    this.tables.clear();
  }
}

export const cache = new Cache();
