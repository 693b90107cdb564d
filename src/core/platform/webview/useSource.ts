import { useState } from 'react';
import type { WebViewSource } from './types';

const pageOf = (source: WebViewSource) => ('uri' in source ? source.uri : source.html);

/** Keeps the first source until its address or markup changes: new headers alone must not load the page again. */
export function useSource(source: WebViewSource): WebViewSource {
  const [kept, keep] = useState(source);
  if (pageOf(kept) === pageOf(source)) return kept;
  keep(source);
  return source;
}
