/** A named store of texts on the phone. Reads and writes are immediate. */
export type KeyValueStore = {
  read(key: string): string | undefined;
  write(key: string, value: string): void;
  delete(key: string): void;
  clear(): void;
};

export type StoreOptions = {
  /** Kept unreadable on the phone's disk. */
  encrypted?: boolean;
  /** Read by the phone's wallet extension too, which runs apart from the app. */
  shared?: boolean;
};
