import type { PressableProps } from 'react-native';

import { useLocalization } from '@/localization';

/** iPhones have no words of their own for these roles and states. React Native would add words, but always English ones. */
export function useAccessibilityProps(control: PressableProps): PressableProps {
  const { localize } = useLocalization();
  const { role, 'aria-checked': isChecked, 'aria-expanded': isExpanded, ...rest } = control;
  if (role === 'checkbox') {
    const state = localize(isChecked ? 'checkboxChecked' : 'checkboxUnChecked');
    return { ...rest, 'aria-valuetext': `${localize('checkbox')} ${state}` };
  }
  if (role === 'radio') {
    const state = localize(isChecked ? 'radioButtonSelected' : 'radioButtonNotSelected');
    return { ...rest, 'aria-valuetext': `${localize('radioButton')} ${state}` };
  }
  if (isExpanded !== undefined) {
    const text = isExpanded ? 'dropdown.expanded' : 'dropdown.collapsed';
    return { ...rest, 'aria-label': localize(text, { label: rest['aria-label'] ?? '' }) };
  }
  return control;
}
