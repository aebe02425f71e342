/**
 * Ends the editing of a form field: its error is shown or cleared, and only a valid value is kept. The check answers
 * with the field's error, or with nothing when the value is valid.
 */
export function onFieldSubmit<Value, FieldError>(
  value: Value,
  findError: (value: Value) => FieldError | false | undefined,
  setValue: (value: Value) => void,
  setError: (error: FieldError | false | undefined) => void,
): boolean {
  const error = findError(value);
  setError(error);
  const isValid = error === undefined || error === false;
  if (isValid) setValue(value);
  return isValid;
}
