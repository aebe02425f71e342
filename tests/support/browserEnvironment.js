require('tsx/cjs');
const { TestEnvironment } = require('jest-environment-jsdom');
const { startSandbox } = require('../../sandbox/server');
const { developmentSettings } = require('../../scripts/developmentSettings');

/**
 * The browser page in which unit tests run. A file that begins with the comment `@sandbox` gets a sandbox airline of its own. The
 * app's settings and `globalThis.airline` then contain its address.
 */
module.exports = class BrowserEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    this.needsSandbox = 'sandbox' in context.docblockPragmas;
  }

  async setup() {
    await super.setup();
    // East of Greenwich, a date that is read in the wrong time zone becomes the day before. The tests in `tests/` run west of it.
    process.env.TZ = 'Europe/Paris';
    // Browsers and phones have these, but jsdom does not, so they are taken from Node.js.
    const lent = { fetch, Headers, Request, Response, AbortController, AbortSignal, FormData };
    Object.assign(this.global, lent, { TextEncoder, TextDecoder, ReadableStream, structuredClone });
    this.global.ResizeObserver = SizeObserver;
    this.global.matchMedia = media => Object.assign(new EventTarget(), { media, matches: false });

    if (this.needsSandbox) this.sandbox = await startSandbox({ port: 0 });
    this.global.airline = this.sandbox?.origin;
    this.global.brevanSettings = developmentSettings(this.sandbox?.origin ?? 'http://localhost');
  }

  async teardown() {
    await this.sandbox?.close();
    await super.teardown();
  }
};

/** Never reports a size, because elements have none in jsdom. */
class SizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}
