require('tsx/cjs');
const { TestEnvironment } = require('jest-environment-jsdom');
const { startSandbox } = require('../../sandbox/server');
const { developmentSettings } = require('../../scripts/developmentSettings');

/**
 * The page that unit tests run in. A file that begins with the comment `@sandbox` gets a sandbox airline to itself: the
 * app's settings lead there, and `globalThis.airline` is its address.
 */
module.exports = class BrowserEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    this.needsSandbox = 'sandbox' in context.docblockPragmas;
  }

  async setup() {
    await super.setup();
    // East of Greenwich, a day that is read by the wrong clock becomes the one before. The journeys' phones are west of it.
    process.env.TZ = 'Europe/Paris';
    // Every browser and phone has these, but not this page; Node.js lends them.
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

/** Nothing has a size on this page, so none changes. */
class SizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}
