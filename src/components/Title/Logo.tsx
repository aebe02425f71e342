import type { Ref } from 'react';
import { View } from 'react-native';

import { Picture } from '@/assets';
import { useLocalization } from '@/localization';

import type { AppBarMode } from '../AppBar';

interface LogoProps {
  ref: Ref<View>;
  mode: AppBarMode;
  isAccessible?: boolean;
}

export function Logo({ ref, mode, isAccessible = false }: LogoProps) {
  const { localize } = useLocalization();
  const label = `${localize('headingLevel.h1')}, ${localize('appBar.logoAccessibilityLabel')}`;
  return (
    <View ref={ref} {...(isAccessible && { accessible: true, role: 'img', 'aria-label': label })}>
      <Picture
        name={mode === 'light' ? 'brevan_logo' : 'brevan_logo_on_dark'}
        width={110}
        height={56}
      />
    </View>
  );
}
