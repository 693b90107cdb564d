// Facilities that the phone's runtime has and a test's page lacks.

// Nothing has a size in a test's page, so that there is never a new one to report.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// A test's page has no layout, and long lists draw only the rows that fit.
const { getBoundingClientRect } = Element.prototype;
Element.prototype.getBoundingClientRect = function measure() {
  const rect = getBoundingClientRect.call(this);
  return this.querySelector(':scope > .legend-list-content-container')
    ? { ...rect, width: 390, height: 844 }
    : rect;
};
