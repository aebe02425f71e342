import { useState } from 'react';

import { BaseTextInputState } from '../Field';
import { removePrefix } from './prefix';

/**
 * Gets the text without the prefix and without blanks at its ends, its apostrophes straight. By answering false it tells
 * that something is wrong: then the field shows the state that it was given, although somebody is typing.
 */
export type TextCallback = (text: string) => boolean | void;

export interface TextFieldProps {
  baseTextInputState?: BaseTextInputState;
  /** The text without the prefix. A field that gets none keeps its text itself. */
  baseTextInputValue?: string;
  /** Stands before the text and cannot be edited. */
  prefix?: string;
  maxLength?: number;
  /** Takes out of a typed or pasted text what does not belong there, before its length counts. */
  clean?: (text: string) => string;
  /** For passwords: they are handed on as typed. */
  isVerbatim?: boolean;
  onFocus?: TextCallback;
  onChangeText?: TextCallback;
  onEndEditing?: TextCallback;
  onSubmitEditing?: TextCallback;
}

/** iPhones type a curly apostrophe, and would not find the booking of an O'Neil. */
const normalizeText = (text: string) => text.trim().replace(/[‘’]/g, "'");

export function useBaseTextInput(props: TextFieldProps) {
  const { prefix = '', maxLength, clean, isVerbatim = false } = props;
  const givenState = props.baseTextInputState ?? BaseTextInputState.Default;
  const isDisabled = givenState === BaseTextInputState.Disabled;
  const [typed, setTyped] = useState('');
  const getCallbackText = (shown: string) => (isVerbatim ? shown : normalizeText(shown));
  // A value that comes back from outside lacks the blanks: without them, no second word could be typed.
  const { baseTextInputValue = getCallbackText(typed) } = props;
  const text = baseTextInputValue === getCallbackText(typed) ? typed : baseTextInputValue;

  const [hasFocus, setHasFocus] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const shownText = text || hasFocus ? prefix + text : '';

  const onFocus = () => {
    // Browsers let the cursor into a field that cannot be edited.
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
    // The phone itself would cut a pasted text before it is clean.
    maxLength: maxLength === undefined || clean ? undefined : prefix.length + maxLength,
    onFocus,
    onChangeText,
    onBlur,
    onSubmitEditing,
  };
}
