import { useState } from 'react';

import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import { accessibleAbbreviation } from '@/model/utilities';

import type { TextCallback } from '../BaseTextInput';
import { formatMonthYear, parseMonthYear } from './monthYear';

export interface MonthYearCallbacks {
  /** Both callbacks receive the first day of the month, or undefined while the month or the year is missing. */
  onChangeDate: (date?: Date) => boolean | void;
  onEndEditing: (date?: Date) => boolean | void;
}

export function useMonthYearInput(callbacks: MonthYearCallbacks, initialDate?: Date) {
  const [text, setText] = useState(() => (initialDate ? formatDate(initialDate) : ''));

  const onChangeText: TextCallback = typed => {
    setText(typed);
    return callbacks.onChangeDate(parseMonthYear(formatMonthYear(typed)));
  };
  const onEndEditing: TextCallback = typed => {
    const formatted = formatMonthYear(typed);
    setText(formatted);
    return callbacks.onEndEditing(parseMonthYear(formatted));
  };

  const date = parseMonthYear(text);
  const spokenText = date ? getSpokenDate(date) : accessibleAbbreviation(text);
  return { text, spokenText, onChangeText, onEndEditing };
}

function formatDate(date: Date): string {
  const month = String(date.getMonth() + 1).padStart(2, '0');
  return `${month}/${String(date.getFullYear()).slice(-2)}`;
}

function getSpokenDate(date: Date): string {
  const language = Locales.languageTag(getLocale());
  return date.toLocaleDateString(language, { month: 'long', year: 'numeric' });
}
