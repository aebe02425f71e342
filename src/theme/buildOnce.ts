import type { Theme } from './theme';

type StyleValue = string | number | boolean | undefined;

/**
 * Makes a `getStyles` that builds its sheet once for each theme and set of values, however many widgets ask for it. Keep
 * what changes with every touch or measurement out of the values: that belongs into the view's own style.
 */
export function buildOnce<Values extends StyleValue[], Sheet>(
  build: (theme: Theme, ...values: Values) => Sheet,
): (theme: Theme, ...values: Values) => Sheet {
  const sheets = new WeakMap<Theme, Map<string, Sheet>>();
  return (theme, ...values) => {
    const ofTheme = sheets.get(theme) ?? new Map<string, Sheet>();
    sheets.set(theme, ofTheme);
    const key = values.join();
    const sheet = ofTheme.get(key) ?? build(theme, ...values);
    ofTheme.set(key, sheet);
    return sheet;
  };
}
