import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import type { StatusBarProps } from 'react-native';

/**
 * Makes the clock white on dark screens. On iPhones, each screen sets this colour: see `UIViewControllerBasedStatusBarAppearance` in
 * `app.config.ts`. React Native's `StatusBar` then has no effect.
 */
export function ClockColour({ barStyle }: Pick<StatusBarProps, 'barStyle'>) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const isWhite = barStyle === 'light-content';
  useLayoutEffect(() => {
    if (!isWhite) return;
    navigation.setOptions({ statusBarStyle: 'light' });
    return () => navigation.setOptions({ statusBarStyle: 'dark' });
  }, [navigation, isWhite]);
  return null;
}
