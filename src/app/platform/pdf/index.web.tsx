import type { PdfPagesProps } from './types';

/** The browser's own reader, without its tools. What is no PDF isn't downloaded at all. */
export const PdfPages = ({ path }: PdfPagesProps) => (
  // The reader doesn't run in a frame that is locked up, and the document is the supplier's.
  // oxlint-disable-next-line react/iframe-missing-sandbox
  <iframe
    title="Document"
    src={`${path}#toolbar=0&navpanes=0&view=FitH`}
    style={{ flexGrow: 1, width: '100%', border: 0 }}
  />
);
