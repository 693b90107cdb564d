import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import type { Pdf } from './reader';
import type { PdfPagesProps } from './types';

/** Shows the pages of a document one below the other. The PDF library loads with the first document. */
export function PdfPages({ path, placeholder, onError }: PdfPagesProps) {
  const [pdf, setPdf] = useState<Pdf>();
  const [isDrawn, setDrawn] = useState(false);
  const [isLarge, setLarge] = useState(false);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const end = new AbortController();
    import('./reader')
      .then(({ openPdf }) => openPdf(path, end.signal))
      .then(setPdf)
      .catch(() => end.signal.aborted || fail());
    return () => end.abort();
  }, [path]);

  return (
    <div style={styles.place}>
      <div
        role="document"
        aria-label="Document"
        data-file={path}
        // For scrolling by keyboard.
        tabIndex={0}
        // For a mouse. Fingers can zoom the whole page.
        onClick={() => {
          // A click also ends the selection of text.
          if (getSelection()?.isCollapsed !== false) setLarge(!isLarge);
        }}
        style={{ ...styles.pages, cursor: isLarge ? 'zoom-out' : 'zoom-in' }}
      >
        {Array.from({ length: pdf?.numPages ?? 0 }, (_, place) => (
          <Page
            // Draws the page again in its new size.
            key={`${place}-${isLarge}`}
            pdf={pdf!}
            number={place + 1}
            width={isLarge ? '200%' : '100%'}
            onEnd={() => setDrawn(true)}
          />
        ))}
      </div>
      {!isDrawn && <div style={styles.cover}>{placeholder}</div>}
    </div>
  );
}

type PageProps = { pdf: Pdf; number: number; width: string; onEnd: () => void };

/** Drawn when it is scrolled near, since a year's documents can have hundreds of pages. */
function Page({ pdf, number, width, onEnd }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const text = useRef<HTMLDivElement>(null);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        // A page that fails to draw stays white.
        void import('./reader')
          .then(({ drawPage }) => drawPage(pdf, number, canvas.current!, text.current!))
          .catch(() => {})
          .then(end);
      },
      { rootMargin: '100%' },
    );
    observer.observe(canvas.current!);
    return () => observer.disconnect();
  }, [pdf, number]);
  return (
    <div role="group" aria-label={`Page ${number}`} style={{ ...styles.page, width }}>
      <canvas ref={canvas} aria-hidden style={styles.picture} />
      <div ref={text} className="pdf-text" />
    </div>
  );
}

const styles = {
  place: { position: 'relative', flex: 1, width: '100%', minHeight: 0, display: 'flex' },
  pages: { flex: 1, overflow: 'auto' },
  cover: { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column' },
  page: { position: 'relative', marginBottom: 8 },
  // The proportions of A4 until the page's own size is known.
  picture: { display: 'block', width: '100%', aspectRatio: 'auto 210 / 297', background: 'white' },
} satisfies Record<string, CSSProperties>;
