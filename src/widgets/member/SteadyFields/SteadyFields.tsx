import { type ComponentProps, memo } from 'react';

import { BaseTextInput, DropdownPicker } from '@/components';
import { useNewestCallback } from '@/hooks/common';
import { noop } from '@/model/utilities';

const KeptTextInput = memo(BaseTextInput);
const KeptPicker = memo(DropdownPicker<string>);

type TextInputProps = ComponentProps<typeof BaseTextInput>;
type PickerProps = ComponentProps<typeof KeptPicker>;

/** For long forms: it stays as it is while other fields are typed in, though each letter brings it new callbacks. */
export function SteadyTextInput({
  onChangeText = noop,
  onEndEditing = noop,
  ...look
}: TextInputProps) {
  return (
    <KeptTextInput
      {...look}
      onChangeText={useNewestCallback(onChangeText)}
      onEndEditing={useNewestCallback(onEndEditing)}
    />
  );
}

/** The same for long lists. Give it the same list each time. */
export function SteadyPicker({ onValueChange, ...look }: PickerProps) {
  return <KeptPicker {...look} onValueChange={useNewestCallback(onValueChange)} />;
}
