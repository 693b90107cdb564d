import { getDocument, GlobalWorkerOptions, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';

// The build makes a file of its own of what stands there, and puts its address in.
GlobalWorkerOptions.workerPort = new Worker(new URL('./worker', location.href));

export type Pdf = PDFDocumentProxy;

export function openPdf(url: string) {
  const task = getDocument({ url, isEvalSupported: false });
  return { pdf: task.promise, close: () => void task.destroy() };
}

/** Draws one page as wide as its place, in the display's own points. */
export async function drawPage(pdf: Pdf, number: number, canvas: HTMLCanvasElement) {
  const page = await pdf.getPage(number);
  const { width } = page.getViewport({ scale: 1 });
  const viewport = page.getViewport({ scale: (canvas.clientWidth * devicePixelRatio) / width });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;
}
