export type SharedText = {
  text: string;
  /** The text for "Copy", on phones whose share sheet can tell it from other actions. */
  copyText?: string;
};

export type SharedFile = {
  path: string;
  /** Such as "application/pdf". */
  type: string;
};
