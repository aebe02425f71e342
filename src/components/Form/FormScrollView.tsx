import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type HostInstance, ScrollView, type ScrollViewProps } from 'react-native';

import { keyboard } from '@/platform/keyboard';
import { focusLater } from '@/platform/lastPress';
import { operatingSystem } from '@/platform/operatingSystem';

import { validationFailures, FormValidationContext } from './formValidation';

/** On Android, the screen reader first reads out the button that was pressed. */
const ANDROID_DELAY_MS = 700;

/**
 * Scrolls a page with fields. If a form is submitted with errors, this scrolls to the first invalid field and moves the screen
 * reader there. The keyboard stays closed, because it would hide the button, and on some pages the amount to pay.
 */
export function FormScrollView(props: ScrollViewProps) {
  const page = useRef<ScrollView>(null);
  const [failureCount, setFailureCount] = useState(0);
  const [invalidFields] = useState(() => new Set<HostInstance>());
  const validation = useMemo(
    () => ({ failureCount, invalidFields }),
    [failureCount, invalidFields],
  );
  // Listens only while the screen has the focus, because forms on other screens use the same listeners.
  useFocusEffect(
    useCallback(() => validationFailures.add(() => setFailureCount(count => count + 1)), []),
  );

  useEffect(() => {
    const [first] = [...invalidFields].sort((one, other) => getTop(one) - getTop(other));
    const view = page.current?.getNativeScrollRef();
    if (failureCount === 0 || !first || !view) return;
    keyboard.dismiss();
    // Keep some distance from the top, where a header may cover the field.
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
