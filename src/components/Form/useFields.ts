import { type TextKey, useLocalization } from '@/localization';

import { getFieldState } from '../Field';
import type { CheckedForm } from './useCheckedForm';

type TextFieldOf<Form> = {
  [Field in keyof Form]-?: Form[Field] extends string ? Field : never;
}[keyof Form];

/** Ties what is drawn to a form: `<BaseTextInput placeholder="City" {...text('city')} />`. */
export function useFields<Form extends object>(checked: CheckedForm<Form>) {
  const { form, errors, enter, type, check } = checked;
  const { localize } = useLocalization();
  const describeError = (field: keyof Form) => {
    const error: TextKey | undefined = errors[field];
    return error && localize(error);
  };
  const change = (field: keyof Form, value: unknown) => ({ [field]: value }) as Partial<Form>;
  return {
    text: (field: TextFieldOf<Form>) => ({
      baseTextInputValue: form[field] as string,
      baseTextInputState: getFieldState(errors[field]),
      assistiveText: describeError(field),
      onChangeText: (text: string) => type(change(field, text)),
      onEndEditing: () => check(field),
    }),
    /** Of a list. */
    choice: <Field extends keyof Form>(field: Field) => ({
      selectedPickerItem: form[field],
      hasError: !!errors[field],
      assistiveText: describeError(field),
      onValueChange(value: Form[Field]) {
        enter(change(field, value));
        check(field);
      },
    }),
  };
}
