import { useState } from 'react';

import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import { accessibleAbbreviation } from '@/model/utilities';

import type { TextCallback } from '../BaseTextInput';
import { formatMonthYear, parseMonthYear } from './monthYear';

export interface MonthYearCallbacks {
  /** Receives the first day of the month, or undefined while the month or the year is missing. */
  onChangeDate: (date?: Date) => boolean | void;
  onEndEditing: () => void;
}

export function useMonthYearInput(callbacks: MonthYearCallbacks, initialDate?: Date) {
  const [text, setText] = useState(() => (initialDate ? formatDate(initialDate) : ''));

  const onChangeText: TextCallback = typed => {
    setText(typed);
    return callbacks.onChangeDate(parseMonthYear(formatMonthYear(typed)));
  };
  const onEndEditing = () => {
    // Format the newest text, not the one that the field passes. A slow phone can report the last digit and the end of typing
    // together, and the passed text then lacks this digit.
    setText(formatMonthYear);
    callbacks.onEndEditing();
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
