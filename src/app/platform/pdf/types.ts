export type PdfPagesProps = {
  /** Of a file on the phone. */
  path: string;
  /** The file can't be read. */
  onError: () => void;
};
