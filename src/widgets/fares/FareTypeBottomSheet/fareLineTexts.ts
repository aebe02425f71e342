/*
 * Turns a FareLine into two texts: raised footnote marks to be seen, and a label that says the
 * same in words.
 */
import { localize } from '@/localization';

import type { FareLine } from './fareDescriptions';

/**
 * Looked up by footnote number, so only 0 to 9 have a mark.
 */
const RAISED_DIGITS = '⁰¹²³⁴⁵⁶⁷⁸⁹';

/** Returns the numbers as superscripts. They are separated by spaces, so that 2 and 3 are not read as 23. */
export const formatFootnoteMarks = ({ footnotes }: FareLine): string =>
  footnotes.map(number => `\u00a0${RAISED_DIGITS[number]}`).join('');

export function getFareLineLabel({ text, rest, subtitle, footnotes }: FareLine): string {
  // Nothing is put between the two parts, so any space has to be in the translations.
  const sentence = localize(text) + (rest ? localize(rest) : '');
  return [sentence, subtitle && localize(subtitle), referToFootnotes(footnotes)]
    .filter(Boolean)
    .join(', ');
}

/**
 * Names at most two footnotes. A third number on a line would be left out of the label.
 */
function referToFootnotes([first, second]: readonly number[]): string | undefined {
  if (first === undefined) return undefined;
  if (second === undefined) {
    return localize('fareTypeBottomSheet.referToFootnote', { footnote: first });
  }
  return localize('fareTypeBottomSheet.referToMultipleFootnotes', {
    firstFootnote: first,
    secondFootnote: second,
  });
}
