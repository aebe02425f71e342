import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type HostInstance, ScrollView, type ScrollViewProps } from 'react-native';

import { keyboard } from '@/platform/keyboard';
import { focusLater } from '@/platform/lastPress';
import { operatingSystem } from '@/platform/operatingSystem';

import { validationFailures, FormValidationContext } from './formValidation';

/** On Android, the screen reader first reads out the button that was pressed. */
const ANDROID_DELAY_MS = 700;

/** When the keyboard has opened, the page still needs a moment to get its new height. */
const RESIZE_DELAY_MS = 200;

/** Enough for the label of a field, which is above its text. */
const SPACE_ABOVE_TEXT = 40;

/** Enough for the explanation or error of a field, which is below its text. */
const SPACE_BELOW_TEXT = 80;

/**
 * Scrolls a page with fields. If a form is submitted with errors, this scrolls to the first invalid field and moves the screen
 * reader there. The keyboard stays closed, because it would hide the button, and on some pages the amount to pay.
 *
 * When the keyboard opens, this scrolls until the field with the cursor and its error are visible. Phones themselves would at
 * most show the field.
 */
export function FormScrollView(props: ScrollViewProps) {
  const page = useRef<ScrollView>(null);
  const focused = useRef<HostInstance>(null);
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

  useEffect(() => {
    const showFocused = () => {
      const view = page.current?.getNativeScrollRef();
      if (!focused.current || !view) return;
      const distance = Math.min(
        getBottom(focused.current) + SPACE_BELOW_TEXT - getBottom(view),
        getTop(focused.current) - SPACE_ABOVE_TEXT - getTop(view),
      );
      if (distance > 0) page.current?.scrollTo({ y: view.scrollTop + distance });
    };
    return keyboard.subscribe(() => {
      if (keyboard.isVisible()) setTimeout(showFocused, RESIZE_DELAY_MS);
    });
  }, []);

  return (
    <FormValidationContext value={validation}>
      {/* Otherwise the first tap on a button would only close the keyboard. */}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...props}
        ref={page}
        onFocus={event => {
          focused.current = event.target;
        }}
        onBlur={() => {
          focused.current = null;
        }}
      />
    </FormValidationContext>
  );
}

const getTop = (view: HostInstance) => view.getBoundingClientRect().top;
const getBottom = (view: HostInstance) => view.getBoundingClientRect().bottom;
