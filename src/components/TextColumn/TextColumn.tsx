import { useWindowDimensions, View, type ViewProps } from 'react-native';

interface TextColumnProps extends ViewProps {
  /** What its longest word takes at normal text size. */
  width: number;
}

/** For rows that wrap: where large text leaves too little room beside the others, it takes a line to itself. */
export function TextColumn({ width, style, ...rest }: TextColumnProps) {
  const { fontScale } = useWindowDimensions();
  const room = { flexGrow: 1, flexShrink: 1, flexBasis: width * fontScale };
  return <View {...rest} style={[room, style]} />;
}
