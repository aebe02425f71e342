import { useWindowDimensions, View, type ViewProps } from 'react-native';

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
  const room = { flexGrow: 1, flexShrink: 1, flexBasis: width * fontScale };
  return <View {...rest} style={[room, style]} />;
}
