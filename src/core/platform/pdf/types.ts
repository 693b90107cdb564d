import type { ReactNode } from 'react';

export type PdfPagesProps = {
  /** Of a file on the phone. */
  path: string;
  /** Stands in front until the first page can be seen, where that takes a moment. */
  placeholder: ReactNode;
  /** The file can't be read. */
  onError: () => void;
};
