import { useState } from 'react';

import { useLocalization } from '@/localization';

import { BaseTextInput, type BaseTextInputProps, type TextCallback } from '../BaseTextInput';

type PasswordInputProps = Pick<
  BaseTextInputProps,
  | 'accessibilityLabel'
  | 'assistiveText'
  | 'baseTextInputState'
  | 'baseTextInputValue'
  | 'onChangeText'
  | 'onEndEditing'
  | 'placeholder'
  | 'placeholderHeaderAccessibilityLabel'
> & {
  /** For choosing a new password. The phone then offers to generate and to save one. */
  isNew?: boolean;
};

export function PasswordInput({ isNew = false, onEndEditing, ...field }: PasswordInputProps) {
  const { localize } = useLocalization();
  const [isHidden, setIsHidden] = useState(true);
  const [hasIcon, setHasIcon] = useState(false);

  const showIcon = () => {
    setHasIcon(true);
    return true;
  };
  const endEditing: TextCallback = text => {
    setHasIcon(text !== '');
    return onEndEditing?.(text);
  };

  return (
    <BaseTextInput
      {...field}
      isVerbatim
      autoComplete={isNew ? 'new-password' : 'current-password'}
      secureTextEntry={isHidden}
      rightIcon={isHidden ? 'eye_off' : 'eye'}
      rightIconAccessibilityLabel={localize(
        isHidden
          ? 'signIn.password.visibilityOff.accessibilityLabel'
          : 'signIn.password.visibilityOn.accessibilityLabel',
      )}
      rightIconOnPress={() => setIsHidden(!isHidden)}
      isRightIconVisible={hasIcon}
      onFocus={showIcon}
      onEndEditing={endEditing}
    />
  );
}
