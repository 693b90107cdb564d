import { getDocument, GlobalWorkerOptions, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';

// The build bundles `worker.ts` as a file of its own, and puts that file's address here.
GlobalWorkerOptions.workerPort = new Worker(new URL('./worker', location.href));

export type Pdf = PDFDocumentProxy;

export function openPdf(url: string) {
  const task = getDocument({ url, isEvalSupported: false });
  return { pdf: task.promise, close: () => void task.destroy() };
}

/** Draws one page at the width of its canvas, in the display's full resolution. */
export async function drawPage(pdf: Pdf, number: number, canvas: HTMLCanvasElement) {
  const page = await pdf.getPage(number);
  const { width } = page.getViewport({ scale: 1 });
  const viewport = page.getViewport({ scale: (canvas.clientWidth * devicePixelRatio) / width });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;
}
