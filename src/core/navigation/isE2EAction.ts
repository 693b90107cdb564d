/** Links that put a test build into a given state. No build opens them as a page. */
export const isE2EAction = (link?: string | null) =>
  (link ?? '')
    .trim()
    .replace(/^.*:\/\//s, '')
    .startsWith('e2eActions');
