const { TestEnvironment } = require('jest-environment-jsdom');

/** The page that unit tests run in. It lacks a few things that every browser and phone has; Node.js lends them. */
module.exports = class BrowserEnvironment extends TestEnvironment {
  async setup() {
    await super.setup();
    const lent = { fetch, Headers, Request, Response, AbortController, AbortSignal, FormData };
    Object.assign(this.global, lent, { TextEncoder, TextDecoder, ReadableStream, structuredClone });
    this.global.matchMedia = media => Object.assign(new EventTarget(), { media, matches: false });
  }
};
