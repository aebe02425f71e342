/** What a picker offers: the text it shows and the value it gives. */
export interface PickerOption<Value> {
  label: string;
  value: Value;
}
