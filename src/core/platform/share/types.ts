export type SharedText = {
  text: string;
  /** What "Copy" takes instead of the text, on phones whose share sheet knows the difference. */
  copyText?: string;
};

export type SharedFile = {
  path: string;
  /** Such as "application/pdf". */
  type: string;
};
