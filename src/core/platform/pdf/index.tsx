import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfPagesProps } from './types';

/** Shows a document in the phone's own PDF reader. It fills its parent and can be zoomed. */
export const PdfPages = ({ path, onError }: PdfPagesProps) => (
  <PdfRendererView source={`file://${path}`} onError={onError} style={{ backgroundColor: 'transparent' }} />
);
