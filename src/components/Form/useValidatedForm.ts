import { useMemo, useState } from 'react';

import type { TextKey } from '@/localization';

import { validationFailures } from './formValidation';

type ErrorsOf<Form> = { [Field in keyof Form]?: TextKey };

export type ValidatedForm<Form extends object> = ReturnType<typeof useValidatedForm<Form>>;

/**
 * A form whose fields show their errors once the traveller has left them. `findErrors` also receives the initial values. Always
 * pass the same function as `findErrors`. The returned object then only changes when a field is edited or checked.
 */
export function useValidatedForm<Form extends object>(
  getInitialValues: () => Form,
  findErrors: (form: Form, initialValues: Form) => ErrorsOf<Form>,
) {
  type Field = keyof Form;
  const [initialValues] = useState(getInitialValues);
  const [form, setForm] = useState(initialValues);
  const [checkedFields, setCheckedFields] = useState<readonly Field[]>([]);

  return useMemo(() => {
    const allErrors = findErrors(form, initialValues);
    const errors: ErrorsOf<Form> = {};
    for (const field of checkedFields) errors[field] = allErrors[field];

    const enter = (entered: Partial<Form>) => setForm(current => ({ ...current, ...entered }));
    const check = (...fields: Field[]) => setCheckedFields(checked => [...checked, ...fields]);
    return {
      form,
      errors,
      hasErrors: Object.values(errors).some(Boolean),
      enter,
      check,
      /**
       * Call this while the traveller is typing. The typed field and its `dependents`, which are compared with it, show no errors
       * until the traveller leaves them.
       */
      type(entered: Partial<Form>, ...dependents: Field[]) {
        enter(entered);
        setCheckedFields(checked =>
          checked.filter(field => !(field in entered) && !dependents.includes(field)),
        );
      },
      /**
       * Call this when the traveller submits the form. Returns whether all fields are valid. If not, all errors are shown, and
       * `FormScrollView` scrolls to the first one.
       */
      validateAll(): boolean {
        check(...(Object.keys(allErrors) as Field[]));
        const isValid = !Object.values(allErrors).some(Boolean);
        if (!isValid) validationFailures.notify();
        return isValid;
      },
    };
  }, [form, initialValues, checkedFields, findErrors]);
}
