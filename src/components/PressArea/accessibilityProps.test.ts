import { renderHook } from '@testing-library/react';
import type { PressableProps } from 'react-native';

import { useAccessibilityProps } from './accessibilityProps.ios';

test.each<[PressableProps, string]>([
  [{ role: 'checkbox', 'aria-checked': true }, 'Bags, Checkbox Checked'],
  [{ role: 'checkbox', 'aria-checked': false }, 'Bags, Checkbox UnChecked'],
  [{ role: 'radio', 'aria-checked': true }, 'Bags, Radio Button Selected'],
  [{ role: 'button', 'aria-expanded': false }, 'Bags, button, collapsed. Double tap to expand'],
  [{ role: 'switch', 'aria-checked': true }, 'Bags, switch'], // iOS adds whether it is on
])('on an iPhone, %j is read out as "%s"', (control, words) => {
  const { result } = renderHook(() => useAccessibilityProps({ 'aria-label': 'Bags', ...control }));
  const { role, 'aria-label': label, 'aria-valuetext': value } = result.current;
  expect([label, value, role].filter(Boolean).join(', ')).toBe(words);
});
