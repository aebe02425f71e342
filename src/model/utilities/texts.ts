/** "YYZ" becomes "Y Y Z", so that a screen reader spells it. */
export function accessibleAbbreviation(text: string): string {
  return [...text].join(' ');
}

export function capitalized(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Removes escaped HTML tags, such as "&lt;b&gt;". */
export function removeHTML(text: string): string {
  return text.replace(/&lt;[^&]+&gt;/g, '');
}

export function removeWhitepaces(text: string): string {
  return text.replace(/\s/g, '');
}

/** "Québec" becomes "quebec", so that accents and capitals matter neither for searches nor for the order of lists. */
export function normalizeForSearch(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
}

/** "CheckedBags" becomes "Checked Bags". */
export function separateWords(text: string): string {
  return text.replace(/([a-z])(?=[A-Z])/g, '$1 ');
}

const TRUE_TEXTS = ['true', '1', 'y', 'yes'];

/** The airports service writes its flags as texts or as booleans. */
export function apiStringToBoolean(flag: string | boolean | null | undefined): boolean {
  return TRUE_TEXTS.includes(String(flag).trim().toLowerCase());
}
