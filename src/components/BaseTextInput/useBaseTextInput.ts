import { useState } from 'react';

import { BaseTextInputState } from '../Field';
import { removePrefix } from './prefix';

/**
 * The callbacks of a field receive its text without the prefix, trimmed and with straight apostrophes. If `onFocus` or
 * `onChangeText` returns false, the field shows `baseTextInputState` instead of the focused state.
 */
export type TextCallback = (text: string) => boolean | void;

export interface TextFieldProps {
  baseTextInputState?: BaseTextInputState;
  /** The text without its prefix. If undefined, the field stores its text itself. */
  baseTextInputValue?: string;
  /** Shown before the text. It cannot be edited. */
  prefix?: string;
  maxLength?: number;
  /** Removes invalid characters from a typed or pasted text, before `maxLength` is applied. */
  clean?: (text: string) => string;
  /** For passwords: callbacks receive the text exactly as typed. */
  isVerbatim?: boolean;
  onFocus?: TextCallback;
  onChangeText?: TextCallback;
  onEndEditing?: TextCallback;
  onSubmitEditing?: TextCallback;
}

/** iPhones type curly apostrophes, with which the booking of an O'Neil would not be found. */
const normalizeText = (text: string) => text.trim().replace(/[‘’]/g, "'");

export function useBaseTextInput(props: TextFieldProps) {
  const { prefix = '', maxLength, clean, isVerbatim = false } = props;
  const givenState = props.baseTextInputState ?? BaseTextInputState.Default;
  const isDisabled = givenState === BaseTextInputState.Disabled;
  const [typed, setTyped] = useState('');
  const getCallbackText = (shown: string) => (isVerbatim ? shown : normalizeText(shown));
  // The parent passes back the trimmed text. Show the text as typed instead: without its last space, no second word could be
  // typed.
  const { baseTextInputValue = getCallbackText(typed) } = props;
  const text = baseTextInputValue === getCallbackText(typed) ? typed : baseTextInputValue;

  const [hasFocus, setHasFocus] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const shownText = text || hasFocus ? prefix + text : '';

  const onFocus = () => {
    // Browsers can focus a field that cannot be edited.
    if (isDisabled) return;
    setHasFocus(true);
    setIsRefused(props.onFocus?.(getCallbackText(text)) === false);
  };
  const onChangeText = (edited: string) => {
    const withoutPrefix = removePrefix(edited, shownText, prefix);
    const kept = (clean?.(withoutPrefix) ?? withoutPrefix).slice(0, maxLength);
    setTyped(kept);
    const isAccepted = props.onChangeText ? props.onChangeText(getCallbackText(kept)) : true;
    if (isAccepted !== undefined) setIsRefused(!isAccepted);
  };
  const onBlur = () => {
    if (!hasFocus) return;
    setHasFocus(false);
    props.onEndEditing?.(getCallbackText(text));
  };
  const onSubmitEditing = () => {
    props.onSubmitEditing?.(getCallbackText(text));
  };

  return {
    state: hasFocus && !isRefused && !isDisabled ? BaseTextInputState.Focused : givenState,
    isEditable: !isDisabled,
    hasFocus,
    shownText,
    // With `clean`, the phone must not limit the length: it would cut a pasted text before it is cleaned.
    maxLength: maxLength === undefined || clean ? undefined : prefix.length + maxLength,
    onFocus,
    onChangeText,
    onBlur,
    onSubmitEditing,
  };
}
