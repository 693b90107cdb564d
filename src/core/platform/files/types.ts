export type RemoteFile = {
  url: string;
  /** The file's name with its extension. */
  name: string;
  /** Such as "application/pdf". */
  type: string;
  headers?: Record<string, string>;
};

/** Resolves to the file's path on the phone. */
export type FetchFile = (file: RemoteFile) => Promise<string>;
