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
    // A date that is read in the wrong time zone can become the day before. Some of these mistakes only show east of Greenwich, and
    // others only west of it. So unit tests run in Paris, and journeys in Toronto.
    process.env.TZ = 'Europe/Paris';
    // jsdom lacks some features that browsers and phones have, so take them from Node.js.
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
