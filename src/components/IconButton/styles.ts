import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

import { withMinimumTouchArea } from '../PressArea';

export const getStyles = buildOnce((_theme: Theme, size: number) =>
  StyleSheet.create({
    button: withMinimumTouchArea(size),
    pressed: { opacity: 0.5 },
  }),
);
