/** An option of a picker: the text that is shown, and the value that is chosen with it. */
export interface PickerOption<Value> {
  label: string;
  value: Value;
}
