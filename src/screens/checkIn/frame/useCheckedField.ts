import { useState } from 'react';

import type { TextKey } from '@/localization';
import { onFieldSubmit } from '@/model/utilities';

/** A text field whose error shows once the traveller has left it. */
export function useCheckedField(
  initialText: string,
  findError: (text: string) => TextKey | undefined,
) {
  const [text, setText] = useState(initialText);
  const [error, setError] = useState<TextKey>();
  return {
    text,
    error,
    onChange(typed: string) {
      setText(typed);
      setError(undefined);
    },
    /** Answers whether the text is valid. */
    onSubmit: (submitted = text) =>
      onFieldSubmit(submitted, findError, setText, found => setError(found || undefined)),
  };
}
