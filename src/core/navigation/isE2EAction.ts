/** Whether a link sets the state of a test build. No build opens such a link as a page. */
export const isE2EAction = (link?: string | null) =>
  (link ?? '')
    .trim()
    .replace(/^.*:\/\//s, '')
    .startsWith('e2eActions');
