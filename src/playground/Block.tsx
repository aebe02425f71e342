/*
 * Frames the samples of the gallery, with an optional title above children that stand in a row or
 * a column.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface BlockProps {
  title?: string;
  /**
   * Each of these must also be the name of a style in `getStyles`, because the frame is looked up
   * as `styles[look]`.
   */
  look?: 'plain' | 'dark' | 'white' | 'large' | 'leftAligned';
  isRow?: boolean;
  children: ReactNode;
}

/** Shows one component in several states. */
export function Block({ title, look = 'plain', isRow = false, children }: BlockProps) {
  const styles = getStyles(useTheme());
  return (
    <View style={[styles.section, styles[look]]}>
      {title !== undefined && (
        <Text style={[styles.description, look === 'dark' && styles.descriptionOnDark]}>
          {title}
        </Text>
      )}
      <View style={isRow ? styles.row : styles.column}>{children}</View>
    </View>
  );
}
