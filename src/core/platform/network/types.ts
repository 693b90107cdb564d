/** A field is undefined while the phone doesn't know its value. */
export type NetworkState = {
  isConnected?: boolean;
  /** Whether the internet can be reached. A phone can be connected without it. */
  isReachable?: boolean;
  /** Such as "wifi", "cellular", "none" or "unknown". */
  type: string;
};
