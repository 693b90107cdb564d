// Facilities that the phone's runtime has and a test's page lacks.

// Nothing has a size in a test's page, so that there is never a new one to report.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// It has no layout either, and a long list draws the rows that fit: here those of the tallest of phones.
const { getBoundingClientRect } = Element.prototype;
Element.prototype.getBoundingClientRect = function measure(this: Element) {
  const rect = getBoundingClientRect.call(this);
  if (this.closest('.legend-list-content-container')) return { ...rect, width: 390, height: 72 };
  if (this.querySelector(':scope > .legend-list-content-container'))
    return { ...rect, width: 390, height: 3600 };
  return rect;
};

AbortSignal.timeout ??= (milliseconds) => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), milliseconds);
  return controller.signal;
};

// Nor can it draw the pages of a document, or start what reads them.
jest.mock('@/core/platform/pdf/reader', () => ({
  openPdf: () => ({ pdf: Promise.resolve({ numPages: 1 }), close: () => {} }),
  drawPage: () => Promise.resolve(),
}));
globalThis.IntersectionObserver ??= class {
  constructor(private readonly report: (entries: { isIntersecting: boolean }[]) => void) {}
  observe() {
    this.report([{ isIntersecting: true }]);
  }
  disconnect() {}
} as unknown as typeof IntersectionObserver;

// React notes for every element where it was made, for a person at the developer tools. It takes an eighth of the time.
const { __CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE: react } =
  jest.requireActual('react');
Object.defineProperty(react, 'recentlyCreatedOwnerStacks', { get: () => Infinity, set: () => {} });
