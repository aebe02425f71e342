import { type ComponentProps, memo } from 'react';

import { BaseTextInput, getFieldState, MonthYearInput, NumericInput } from '@/components';
import { type TextKey, useLocalization } from '@/localization';

import type { CardForm } from './cardForm';

export interface CardFieldCallbacks {
  onType: (typed: Partial<CardForm>) => void;
  onLeave: (field: keyof CardForm) => void;
}

type InputProps = Omit<ComponentProps<typeof BaseTextInput>, 'placeholder' | `on${string}`>;

interface CardFieldProps extends InputProps, CardFieldCallbacks {
  field: keyof CardForm;
  label: TextKey;
  error?: TextKey;
  onInfoPress?: () => void;
}

/** Memoized, so that only the field in which the traveller types is drawn again. */
export const CardField = memo(function CardField(props: CardFieldProps) {
  const { field, label, error, onType, onLeave, ...inputProps } = props;
  const { localize } = useLocalization();
  const shared = {
    placeholder: localize(label),
    baseTextInputState: getFieldState(error),
    assistiveText: error && localize(error),
    onEndEditing: () => onLeave(field),
  };
  if (field === 'cardExpirationDate') {
    return <MonthYearInput {...shared} onChangeDate={date => onType({ [field]: date })} />;
  }
  const Input = field === 'cardHolderName' ? BaseTextInput : NumericInput;
  return <Input {...inputProps} {...shared} onChangeText={text => onType({ [field]: text })} />;
});
