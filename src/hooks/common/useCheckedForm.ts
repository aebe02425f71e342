import { useState } from 'react';

import type { TextKey } from '@/localization';

type ErrorsOf<Form> = { [Field in keyof Form]?: TextKey };

/** A form whose fields show what is wrong once the traveller has left them. */
export function useCheckedForm<Form extends object>(
  fill: () => Form,
  findErrors: (form: Form) => ErrorsOf<Form>,
) {
  type Field = keyof Form;
  const [form, setForm] = useState(fill);
  const [checkedFields, setCheckedFields] = useState<readonly Field[]>([]);
  const allErrors = findErrors(form);
  const errors: ErrorsOf<Form> = {};
  for (const field of checkedFields) errors[field] = allErrors[field];

  const enter = (entered: Partial<Form>) => setForm(held => ({ ...held, ...entered }));
  const check = (...fields: Field[]) => setCheckedFields(checked => [...checked, ...fields]);
  return {
    form,
    errors,
    enter,
    check,
    /** Enters what is not complete yet. */
    type(entered: Partial<Form>) {
      enter(entered);
      setCheckedFields(checked => checked.filter(field => !(field in entered)));
    },
    /** Answers whether all of it is valid. */
    checkAll(): boolean {
      check(...(Object.keys(allErrors) as Field[]));
      return !Object.values(allErrors).some(Boolean);
    },
  };
}
