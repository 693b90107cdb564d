export type RemoteFile = {
  url: string;
  /** Name with its ending. */
  name: string;
  /** Such as "application/pdf". */
  type: string;
  headers?: Record<string, string>;
};

/** Gives the path of the file on the phone. */
export type FetchFile = (file: RemoteFile) => Promise<string>;
