import type { Theme } from './theme';

type StyleValue = string | number | boolean | undefined;

/**
 * Creates a `getStyles` function that builds only one style sheet for each theme and set of values. Do not pass values that
 * change with every touch or measurement, because all sheets are kept. Put such values into the view's own style.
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
