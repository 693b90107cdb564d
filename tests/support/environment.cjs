const { TestEnvironment } = require('jest-environment-jsdom');

// To find out whether an element is visible, jsdom matches all of its parents with all style rules, which is slow. This
// replacement matches only rules about visibility. `Window` is loaded first: it keeps the original function, which
// `getComputedStyle` needs for all other styles.
require('jsdom/lib/jsdom/browser/Window');
const styles = require('jsdom/lib/jsdom/living/helpers/style-rules');
const { matchesDontThrow } = require('jsdom/lib/jsdom/living/helpers/selectors');
styles.forEachMatchingSheetRuleOfElement = (element, handle) => {
  // oxlint-disable-next-line no-underscore-dangle -- jsdom has no other way in
  for (const sheet of element._ownerDocument.styleSheets._list) {
    for (const rule of sheet.cssRules) {
      if (rule.style?.visibility && matchesDontThrow(element, rule.selectorText)) handle(rule);
    }
  }
};

const MISSING = [
  'fetch',
  'Response',
  'Headers',
  'ReadableStream',
  'TransformStream',
  'TextEncoder',
  'TextDecoder',
  'structuredClone',
  // Node's requests can't send jsdom's own versions.
  'Blob',
  'File',
  'FormData',
];

/** Node's requests refuse jsdom's AbortSignal. This class passes them one of Node's that aborts at the same time. */
class PageRequest extends Request {
  constructor(input, { signal, ...init } = {}) {
    if (!signal) {
      super(input, init);
      return;
    }
    const controller = new AbortController();
    const abort = () => controller.abort(signal.reason);
    if (signal.aborted) abort();
    else signal.addEventListener('abort', abort);
    super(input, { ...init, signal: controller.signal });
  }
}

/** A browser page, with the parts of the web platform that jsdom lacks taken from Node. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    for (const name of MISSING) this.global[name] = globalThis[name];
    this.global.Request = PageRequest;
    // jsdom queues moves in the history. On a busy machine, they take longer than the navigation library waits.
    // oxlint-disable-next-line no-underscore-dangle -- jsdom has no other way in
    this.global._sessionHistory._queueHistoryTraversalTask = queueMicrotask;
    // jsdom has no addresses for blobs.
    this.global.URL.createObjectURL = URL.createObjectURL;
    this.global.URL.revokeObjectURL = URL.revokeObjectURL;
    Object.defineProperty(this.global, 'crypto', {
      value: require('node:crypto').webcrypto,
      configurable: true,
    });
  }
};
