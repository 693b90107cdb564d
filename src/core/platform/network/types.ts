/** A part that the phone can't tell yet is undefined. */
export type NetworkState = {
  isConnected?: boolean;
  /** Whether the internet answers, which a connection alone doesn't promise. */
  isReachable?: boolean;
  /** Such as "wifi", "cellular", "none" or "unknown". */
  type: string;
};
