import {
  getDocument,
  GlobalWorkerOptions,
  type PDFDocumentProxy,
  TextLayer,
} from 'pdfjs-dist/legacy/build/pdf.mjs';
import { untilLoaded } from '../runtime/untilLoaded';

const startWorker = () =>
  new Promise<Worker>((resolve, reject) => {
    // The build bundles `worker.ts` as a file of its own, and puts that file's address here.
    const worker = new Worker(new URL('./worker', location.href));
    worker.onerror = reject;
    // Its first message says that it is ready.
    worker.onmessage = () => resolve(worker);
  });
const started = untilLoaded(startWorker).then((worker) => (GlobalWorkerOptions.workerPort = worker));

// The library places the words with these variables. It measures them on a canvas of its own.
const style = document.createElement('style');
style.textContent = `
.pdf-text { position: absolute; inset: 0; overflow: clip; line-height: 1; }
.pdf-text span, .pdf-text br { position: absolute; white-space: pre; color: transparent; transform-origin: 0 0; }
.pdf-text span {
  font-size: calc(var(--total-scale-factor) * var(--min-font-size) * var(--font-height));
  transform: rotate(var(--rotate, 0deg)) scaleX(var(--scale-x, 1)) scale(calc(1 / var(--min-font-size)));
}
.hiddenCanvasElement { display: none; }
`;
document.head.append(style);

export type Pdf = PDFDocumentProxy;

/** Opens a document. The signal closes it. */
export async function openPdf(url: string, signal: AbortSignal) {
  await started;
  signal.throwIfAborted();
  const task = getDocument({ url, isEvalSupported: false });
  signal.addEventListener('abort', () => void task.destroy());
  return task.promise;
}

/**
 * Draws one page at the width of its canvas, in the display's full resolution. Its words are put into `text`, unseen,
 * for screen readers and to be copied.
 */
export async function drawPage(pdf: Pdf, number: number, canvas: HTMLCanvasElement, text: HTMLElement) {
  const page = await pdf.getPage(number);
  const scale = canvas.clientWidth / page.getViewport({ scale: 1 }).width;
  const viewport = page.getViewport({ scale: scale * devicePixelRatio });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;

  text.style.setProperty('--total-scale-factor', String(scale));
  const words = { textContentSource: page.streamTextContent(), container: text };
  await new TextLayer({ ...words, viewport: page.getViewport({ scale }) }).render();
}
