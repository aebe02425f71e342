import { useMemo, useState } from 'react';

import type { TextKey } from '@/localization';

import { validationFailures } from './formValidation';

type ErrorsOf<Form> = { [Field in keyof Form]?: TextKey };

export type ValidatedForm<Form extends object> = ReturnType<typeof useValidatedForm<Form>>;

/**
 * A form whose fields show what is wrong once the traveller has left them. `findErrors` is also told what the form was
 * filled with. The form stays the same object until something in it changes, if `findErrors` does.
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
      /** Enters what is not complete yet. Fields that are held against it show no error either until they are left. */
      type(entered: Partial<Form>, ...dependents: Field[]) {
        enter(entered);
        setCheckedFields(checked =>
          checked.filter(field => !(field in entered) && !dependents.includes(field)),
        );
      },
      /** For the press that sends the form: answers whether all of it is valid, or else leads to what is not. */
      validateAll(): boolean {
        check(...(Object.keys(allErrors) as Field[]));
        const isValid = !Object.values(allErrors).some(Boolean);
        if (!isValid) validationFailures.notify();
        return isValid;
      },
    };
  }, [form, initialValues, checkedFields, findErrors]);
}
