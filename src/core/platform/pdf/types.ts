import type { ReactNode } from 'react';

export type PdfPagesProps = {
  /** The path of a file on the phone. */
  path: string;
  /** Covers the document until the first page is drawn. */
  placeholder: ReactNode;
  /** Called if the file can't be read. */
  onError: () => void;
};
