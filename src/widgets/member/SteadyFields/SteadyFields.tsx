import { type ComponentProps, memo } from 'react';

import { BaseTextInput, DropdownPicker } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { noop } from '@/model/utilities';

const MemoBaseTextInput = memo(BaseTextInput);
const MemoDropdownPicker = memo(DropdownPicker<string>);

type TextInputProps = ComponentProps<typeof BaseTextInput>;
type PickerProps = ComponentProps<typeof MemoDropdownPicker>;

/** For long forms: it stays as it is while other fields are typed in, though each letter brings it new callbacks. */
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

/** The same for long lists. Give it the same list each time. */
export function SteadyPicker({ onValueChange, ...look }: PickerProps) {
  return <MemoDropdownPicker {...look} onValueChange={useLatestCallback(onValueChange)} />;
}
