import { Picker, type PickerProps } from '@react-native-picker/picker';

interface ItemPickerProps extends Pick<
  PickerProps,
  'enabled' | 'onBlur' | 'onFocus' | 'prompt' | 'style'
> {
  label: string;
  items: readonly string[];
  /** -1 for none. */
  index: number;
  /**
   * Listed first while nothing is chosen. Otherwise, the first item would look chosen, and if the traveller chose it, Android and
   * browsers would not report a change.
   */
  placeholder?: string;
  onPick: (index: number) => void;
}

/** The platform's own picker. */
export function ItemPicker({ label, items, index, placeholder, onPick, ...rest }: ItemPickerProps) {
  return (
    <Picker
      {...rest}
      aria-label={label}
      accessibilityLabel={label} // the only label that pickers on phones support
      selectedValue={String(index)}
      onValueChange={value => value !== '-1' && onPick(Number(value))}
    >
      {placeholder !== undefined && index === -1 && (
        <Picker.Item label={placeholder} value="-1" enabled={false} />
      )}
      {items.map((item, position) => (
        <Picker.Item key={position} label={item} value={String(position)} />
      ))}
    </Picker>
  );
}
