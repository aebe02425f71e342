/* eslint-disable no-extend-native */
/**
 * Phones run the app in Hermes, which lacks some features of Node.js. If the app uses one of them, the type checker or lint usually
 * reports it. For the features that they miss, this file makes unit tests fail.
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

/** A date such as "2030-05-02", with or without a time. Phones can parse hardly any other format. */
const ISO_DATE = /^\d{4}-\d\d-\d\d($|[T ]\d\d:\d\d)/;
const { parse } = Date;
Date.parse = text => (ISO_DATE.test(text) ? parse(text) : NaN);
globalThis.Date = new Proxy(Date, {
  construct(date, values) {
    const [text] = values;
    return Reflect.construct(date, typeof text === 'string' ? [Date.parse(text)] : values);
  },
});
