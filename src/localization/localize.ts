import { getLocale } from '@/model/dates';
import { LanguageCode } from '@/model/enumerations';
import type { LocalizeOptions } from '@/model/utilities';

import { english } from './en';
import type { french } from './fr';
import { findSettingText } from './settingTexts';

export type TextKey = keyof typeof english | keyof typeof french;

/**
 * A key written out must be in the tables; one built from a code, like `feeCode.${code}`, must have a relative there. A
 * plain string may hold anything.
 */
type Checked<Key extends string> = Key extends TextKey
  ? Key
  : [Extract<TextKey, `${Key}`>] extends [never]
    ? TextKey
    : Key;

type Texts = Readonly<Record<string, string | undefined>>;

let frenchTexts: Texts | undefined;

/** Gives the text of a key in the language of the device, or else in English. What is no key comes back unchanged. */
export function localize<Key extends string>(key: Checked<Key>, options?: LocalizeOptions): string {
  const language = getLocale().languageCode;
  const texts: Texts = language === LanguageCode.FR ? (frenchTexts ??= loadFrenchTexts()) : english;
  const plural = isPlural(options?.count, language) ? texts[`${key}_plural`] : undefined;
  const text = plural ?? texts[key];
  if (typeof text !== 'string') return options?.defaultValue ?? key;
  return text.includes('{{') ? fill(text, language, options) : text;
}

/** The table is built only on French phones, and reads what it lacks from the English one. */
function loadFrenchTexts(): Texts {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would build it on every phone
  return Object.assign(Object.create(english), require('./fr').french);
}

/** French counts nothing as one: "0 bagage". */
function isPlural(count: number | undefined, language: LanguageCode): boolean {
  if (count === undefined) return false;
  return language === LanguageCode.FR ? count >= 2 : count !== 1;
}

function fill(text: string, language: LanguageCode, options: LocalizeOptions = {}): string {
  return text.replace(/\{\{(.+?)\}\}/g, (placeholder, name: string) =>
    name in options
      ? String(options[name] ?? '')
      : (findSettingText(name, language) ?? placeholder),
  );
}
