/*
 * Builds the props that bind a field to a validated form: its value and error are read from the
 * form, and changes go back through the form's functions. Text is passed to `type` on each change
 * and checked when editing ends. Choices and dates are entered and checked at once, because one
 * step completes them.
 */
import { type TextKey, useLocalization } from '@/localization';

import { getFieldState } from '../Field';
import type { ValidatedForm } from './useValidatedForm';

/**
 * A union of the names of string fields. Others become `never`, which vanishes from a union: `{
 * city: string; birthday?: Date }` gives only `'city'`. The `-?` keeps undefined out of the
 * result.
 */
type TextFieldOf<Form> = {
  [Field in keyof Form]-?: Form[Field] extends string ? Field : never;
}[keyof Form];

/**
 * Unlike text fields, dates may be undefined, so that a form can start without one.
 */
type DateFieldOf<Form> = {
  [Field in keyof Form]-?: Form[Field] extends Date | undefined ? Field : never;
}[keyof Form];

/** Returns the props that connect fields with a form: `<BaseTextInput placeholder="City" {...text('city')} />`. */
export function useFields<Form extends object>(validatedForm: ValidatedForm<Form>) {
  const { form, errors, enter, type, check } = validatedForm;
  const { localize } = useLocalization();
  const getAssistiveText = (field: keyof Form, hint?: TextKey) => {
    // An error replaces the hint. Both are text keys and are localized below.
    const text: TextKey | undefined = errors[field] ?? hint;
    return text && localize(text);
  };
  // The cast is needed because TypeScript does not keep the field's name for a computed key. It
  // also hides a value of the wrong type, so callers must pass one that fits the field.
  const change = (field: keyof Form, value: unknown) => ({ [field]: value }) as Partial<Form>;
  return {
    /** For a `BaseTextInput`. The hint is shown while the field has no error. */
    text: (field: TextFieldOf<Form>, hint?: TextKey) => ({
      baseTextInputValue: form[field] as string,
      baseTextInputState: getFieldState(errors[field]),
      assistiveText: getAssistiveText(field, hint),
      onChangeText: (text: string) => type(change(field, text)),
      onEndEditing: () => check(field),
    }),
    /** For a `DropdownPicker`. */
    choice: <Field extends keyof Form>(field: Field) => ({
      selectedPickerItem: form[field],
      hasError: !!errors[field],
      assistiveText: getAssistiveText(field),
      onValueChange(value: Form[Field]) {
        enter(change(field, value));
        check(field);
      },
    }),
    /** For a `DatePicker`. */
    date: (field: DateFieldOf<Form>) => ({
      selectedDate: form[field] as Date | undefined,
      hasError: !!errors[field],
      assistiveText: getAssistiveText(field),
      onDateSelect(day: Date) {
        enter(change(field, day));
        check(field);
      },
    }),
  };
}
