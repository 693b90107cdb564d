import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import type { Pdf } from './reader';
import type { PdfPagesProps } from './types';

/** The pages of a document, one below the other. What draws them comes with the first document. */
export function PdfPages({ path, placeholder, onError }: PdfPagesProps) {
  const [pdf, setPdf] = useState<Pdf>();
  const [isDrawn, setDrawn] = useState(false);
  const [isLarge, setLarge] = useState(false);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let close: (() => void) | undefined;
    let isGone = false;
    import('./reader')
      .then(async ({ openPdf }) => {
        if (isGone) return;
        const opened = openPdf(path);
        close = opened.close;
        setPdf(await opened.pdf);
      })
      .catch(() => isGone || fail());
    return () => {
      isGone = true;
      close?.();
    };
  }, [path]);

  return (
    <div style={styles.place}>
      <div
        role="document"
        aria-label="Document"
        data-file={path}
        // Fingers enlarge the whole page; a mouse has this.
        onClick={() => setLarge(!isLarge)}
        style={{ ...styles.pages, cursor: isLarge ? 'zoom-out' : 'zoom-in' }}
      >
        {Array.from({ length: pdf?.numPages ?? 0 }, (_, place) => (
          <Page
            // Another size is drawn anew.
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

/** Drawn when it comes near, since a year's documents can have hundreds of pages. */
function Page({ pdf, number, width, onEnd }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        // A page that can't be drawn stays white between the others.
        void import('./reader')
          .then(({ drawPage }) => drawPage(pdf, number, canvas.current!))
          .catch(() => {})
          .then(end);
      },
      { rootMargin: '100%' },
    );
    observer.observe(canvas.current!);
    return () => observer.disconnect();
  }, [pdf, number]);
  return <canvas ref={canvas} role="img" aria-label={`Page ${number}`} style={{ ...styles.page, width }} />;
}

const styles = {
  place: { position: 'relative', flex: 1, width: '100%', minHeight: 0, display: 'flex' },
  pages: { flex: 1, overflow: 'auto' },
  cover: { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column' },
  // As high as a sheet of paper until its own size is known.
  page: { display: 'block', aspectRatio: 'auto 210 / 297', marginBottom: 8, background: 'white' },
} satisfies Record<string, CSSProperties>;
