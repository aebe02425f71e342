import { useState } from 'react';

export interface ToggleButtonProps {
  text: string;
  selected: boolean;
  /** Already selected, and cannot be unselected here, for example because it is paid. */
  preselected?: boolean;
  disabled?: boolean;
  onSelect?: () => void;
  onUnselect?: () => void;
  onDisabledPress?: () => void;
  onPreselectedPress?: () => void;
}

export function useToggleButton(props: ToggleButtonProps) {
  const { selected, preselected = false, disabled = false } = props;
  const [pressed, setPressed] = useState(false);

  const onPress = () => {
    if (preselected) return props.onPreselectedPress?.();
    if (disabled) return props.onDisabledPress?.();
    return selected ? props.onUnselect?.() : props.onSelect?.();
  };

  return { pressed, setPressed, onPress };
}
