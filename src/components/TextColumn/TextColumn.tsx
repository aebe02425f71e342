import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

interface TextColumnProps extends ViewProps {
  /** The width of the longest word at normal text size. */
  width: number;
}

/**
 * A column of text in a row that wraps. If large text leaves too little room beside the rest of the row, the column moves to a
 * line of its own.
 */
export function TextColumn({ width, style, ...rest }: TextColumnProps) {
  const { fontScale } = useWindowDimensions();
  return <View {...rest} style={[styles.column, { flexBasis: width * fontScale }, style]} />;
}

// If the only column of a row could shrink, phones would squeeze it instead of moving it to a line of its own.
const styles = StyleSheet.create({ column: { flexGrow: 1, flexShrink: 0, maxWidth: '100%' } });
