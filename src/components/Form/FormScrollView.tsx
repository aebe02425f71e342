import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type HostInstance, ScrollView, type ScrollViewProps } from 'react-native';

import { keyboard } from '@/platform/keyboard';
import { focusLater } from '@/platform/lastPress';
import { operatingSystem } from '@/platform/operatingSystem';

import { validationFailures, FormValidationContext } from './formValidation';

/** Android first reads out what was pressed. */
const ANDROID_DELAY_MS = 700;

/**
 * Scrolls a page with fields. When `useValidatedForm` refuses a press, the first wrong field comes into sight, and a screen
 * reader goes on there. The keyboard stays shut: it would hide the button, and on some pages what is to be paid.
 */
export function FormScrollView(props: ScrollViewProps) {
  const page = useRef<ScrollView>(null);
  const [failureCount, setFailureCount] = useState(0);
  const [invalidFields] = useState(() => new Set<HostInstance>());
  const validation = useMemo(
    () => ({ failureCount, invalidFields }),
    [failureCount, invalidFields],
  );
  // Forms on the pages below are none of its business.
  useFocusEffect(
    useCallback(() => validationFailures.add(() => setFailureCount(count => count + 1)), []),
  );

  useEffect(() => {
    const [first] = [...invalidFields].sort((one, other) => getTop(one) - getTop(other));
    const view = page.current?.getNativeScrollRef();
    if (failureCount === 0 || !first || !view) return;
    keyboard.dismiss();
    // Not at the very top, where a header may cover it.
    const y = view.scrollTop + getTop(first) - getTop(view) - view.clientHeight / 3;
    page.current?.scrollTo({ y: Math.max(0, y) });
    const delay = operatingSystem === 'android' ? ANDROID_DELAY_MS : 0;
    return focusLater(() => first, delay);
  }, [failureCount, invalidFields]);

  return (
    <FormValidationContext value={validation}>
      {/* Otherwise the first tap on a button would only close the keyboard. */}
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={page} />
    </FormValidationContext>
  );
}

const getTop = (view: HostInstance) => view.getBoundingClientRect().top;
