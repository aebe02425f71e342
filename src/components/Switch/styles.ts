import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

import { withMinimumTouchArea } from '../PressArea';

export const THUMB = 26;
const BORDER = 2;

export const getStyles = buildOnce(({ spacing }: Theme, width: number, height: number) =>
  StyleSheet.create({
    pressArea: withMinimumTouchArea(width, height),
    track: {
      width,
      height,
      justifyContent: 'center',
      borderWidth: BORDER,
      borderRadius: width,
      paddingHorizontal: spacing.xs,
    },
    thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2 },
  }),
);
