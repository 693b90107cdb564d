const { TestEnvironment } = require('jest-environment-jsdom');

/** A browser page, with the parts of the web platform that jsdom lacks taken from Node. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    const {
      fetch,
      Request,
      Response,
      Headers,
      ReadableStream,
      TransformStream,
      TextEncoder,
      TextDecoder,
      structuredClone,
    } = globalThis;
    Object.assign(this.global, {
      fetch,
      Request,
      Response,
      Headers,
      ReadableStream,
      TransformStream,
      TextEncoder,
      TextDecoder,
      structuredClone,
    });
    // Files in the page's memory.
    this.global.URL.createObjectURL = URL.createObjectURL;
    this.global.URL.revokeObjectURL = URL.revokeObjectURL;
    Object.defineProperty(this.global, 'crypto', {
      value: require('node:crypto').webcrypto,
      configurable: true,
    });
  }
};
