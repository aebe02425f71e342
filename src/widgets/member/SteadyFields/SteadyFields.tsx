import { type ComponentProps, memo } from 'react';

import { BaseTextInput, DropdownPicker } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { noop } from '@/model/utilities';

const MemoBaseTextInput = memo(BaseTextInput);
const MemoDropdownPicker = memo(DropdownPicker<string>);

type TextInputProps = ComponentProps<typeof BaseTextInput>;
type PickerProps = ComponentProps<typeof MemoDropdownPicker>;

/**
 * A text field for long forms. It is not rendered again while the traveller types in another field, although each letter creates
 * new callbacks.
 */
export function SteadyTextInput({
  onChangeText = noop,
  onEndEditing = noop,
  ...look
}: TextInputProps) {
  return (
    <MemoBaseTextInput
      {...look}
      onChangeText={useLatestCallback(onChangeText)}
      onEndEditing={useLatestCallback(onEndEditing)}
    />
  );
}

/**
 * A picker for long forms. Always pass the same list object, or the picker is rendered again while the traveller types in another
 * field.
 */
export function SteadyPicker({ onValueChange, ...look }: PickerProps) {
  return <MemoDropdownPicker {...look} onValueChange={useLatestCallback(onValueChange)} />;
}
