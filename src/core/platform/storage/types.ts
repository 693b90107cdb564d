/** A named store of texts on the phone. All functions are synchronous. */
export type KeyValueStore = {
  read(key: string): string | undefined;
  write(key: string, value: string): void;
  delete(key: string): void;
  clear(): void;
};

export type StoreOptions = {
  /** Encrypted on the phone's disk. */
  encrypted?: boolean;
  /** Also open to the phone's wallet extension, which runs in a process of its own. */
  shared?: boolean;
};
