import { watchTimers } from './timers';

watchTimers();

// Replaces what a phone or browser has and jsdom lacks.

// jsdom has no layout, so no size ever changes.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// A long list draws only the rows that fit. These sizes are those of a very tall phone.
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

// jsdom can't draw the pages of a PDF, or start the worker that reads them.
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

// For its developer tools, React records a stack trace with each element. That takes an eighth of the tests' time.
const { __CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE: react } =
  jest.requireActual('react');
Object.defineProperty(react, 'recentlyCreatedOwnerStacks', { get: () => Infinity, set: () => {} });
