export { PDFView } from './PDFView';
