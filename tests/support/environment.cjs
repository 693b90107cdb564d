const { TestEnvironment } = require('jest-environment-jsdom');

// The page asks each of an element's parents for its visibility, and would hold every one against every rule.
// What it has loaded by now keeps the way that finds them all, and gives an element's other styles.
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
  // Those of jsdom can't be sent.
  'Blob',
  'File',
  'FormData',
];

/** jsdom brings an AbortSignal of its own, which Node's requests refuse. This one aborts with it. */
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
    // A browser's history moves at once. This one stands in line, on a busy machine for longer than the navigation waits.
    // oxlint-disable-next-line no-underscore-dangle -- jsdom has no other way in
    this.global._sessionHistory._queueHistoryTraversalTask = queueMicrotask;
    // Files in the page's memory.
    this.global.URL.createObjectURL = URL.createObjectURL;
    this.global.URL.revokeObjectURL = URL.revokeObjectURL;
    Object.defineProperty(this.global, 'crypto', {
      value: require('node:crypto').webcrypto,
      configurable: true,
    });
  }
};
