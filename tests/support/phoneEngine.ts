/* eslint-disable no-extend-native */
/**
 * Phones run the app in Hermes, which forgives less than Node.js. Where neither types nor lint can tell, this makes unit tests
 * as strict.
 */

const { finally: doAtLast } = Promise.prototype;
Promise.prototype.finally = function (work) {
  if (typeof work !== 'function') throw new TypeError('On phones, finally() needs a function');
  return doAtLast.call(this, work);
};

const { matchAll } = String.prototype;
String.prototype.matchAll = function (pattern) {
  const matches = [...matchAll.call(this, pattern)];
  for (const match of matches) delete match.groups;
  return matches.values();
};

/** "2030-05-02", perhaps with a time. Phones read hardly any other way to write a date. */
const ISO_DATE = /^\d{4}-\d\d-\d\d($|[T ]\d\d:\d\d)/;
const { parse } = Date;
Date.parse = text => (ISO_DATE.test(text) ? parse(text) : NaN);
globalThis.Date = new Proxy(Date, {
  construct(date, values) {
    const [text] = values;
    return Reflect.construct(date, typeof text === 'string' ? [Date.parse(text)] : values);
  },
});
