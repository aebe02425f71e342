import { getLocale } from '@/model/dates';
import { LanguageCode } from '@/model/enumerations';
import type { LocalizeOptions } from '@/model/utilities';

import { english } from './en';
import { french } from './fr';
import { findSettingText } from './settingTexts';

export type TextKey = keyof typeof english;

/**
 * Checks a key at compile time. A literal key must be in the tables. A template such as `feeCode.${code}` must match at least one
 * key there. A plain `string` is not checked.
 */
type Checked<Key extends string> = Key extends TextKey
  ? Key
  : [Extract<TextKey, `${Key}`>] extends [never]
    ? TextKey
    : Key;

type Texts = Readonly<Record<string, string | undefined>>;

/** Returns the text of a key in the phone's language. Returns an unknown key unchanged, unless there is a `defaultValue`. */
export function localize<Key extends string>(key: Checked<Key>, options?: LocalizeOptions): string {
  const language = getLocale().languageCode;
  const texts = language === LanguageCode.FR ? french : english;
  const text = findText(texts, key, isPlural(options?.count, language));
  if (typeof text !== 'string') return options?.defaultValue ?? key;
  return text.includes('{{') ? fill(text, language, options) : text;
}

const findText = (texts: Texts, key: string, isMany: boolean) =>
  (isMany ? texts[`${key}_plural`] : undefined) ?? texts[key];

/** In French, 0 is singular: "0 bagage". */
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
