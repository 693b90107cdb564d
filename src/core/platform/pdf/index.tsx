import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfPagesProps } from './types';

/** The pages of a document, drawn by the phone's own PDF reader. They fill their parent and zoom. */
export const PdfPages = ({ path, onError }: PdfPagesProps) => (
  <PdfRendererView source={`file://${path}`} onError={onError} style={{ backgroundColor: 'transparent' }} />
);
