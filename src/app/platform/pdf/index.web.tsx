import { StyleSheet, View } from 'react-native';
import type { PdfPagesProps } from './types';

/** The browser's own reader, without its tools. What is no PDF isn't downloaded at all. */
export const PdfPages = ({ path }: PdfPagesProps) => (
  <View style={styles.page}>
    {/* oxlint-disable-next-line react/iframe-missing-sandbox -- the reader doesn't run in such a frame */}
    <iframe
      title="Document"
      src={`${path}#toolbar=0&navpanes=0&view=FitH`}
      // The reader draws a dark edge around each page, which is left outside.
      style={{ position: 'absolute', inset: -EDGE, border: 0, width: WHOLE, height: WHOLE }}
    />
  </View>
);

const EDGE = 4;
const WHOLE = `calc(100% + ${2 * EDGE}px)`;

const styles = StyleSheet.create({
  // As high as one page, since the reader is dark where there is none.
  page: { width: '100%', maxHeight: '100%', aspectRatio: 210 / 297, overflow: 'hidden' },
});
