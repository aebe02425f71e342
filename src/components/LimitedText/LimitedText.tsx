import type { ComponentPropsWithRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';

/** The largest scale at which normal text has room for words like "BrevanClassique" in a row on a narrow phone. */
export const LONG_WORD_SCALE = 1.7;

interface LimitedTextProps extends ComponentPropsWithRef<typeof Text> {
  /** By how much the text is enlarged at most. */
  largestScale: number;
}

/**
 * A text that stops growing at `largestScale`, because it has little room. Use this instead of `maxFontSizeMultiplier`, which on
 * Android limits the size of the letters, but not the height of the lines. A text inside this one needs a limit of its own if it
 * has its own font size.
 */
export function LimitedText({ largestScale, style, ...rest }: LimitedTextProps) {
  const scale = useTextScale(largestScale);
  return (
    <Text
      {...rest}
      allowFontScaling={false}
      style={[style, scale !== 1 && enlarge(style, scale)]}
    />
  );
}

function enlarge(style: StyleProp<TextStyle>, scale: number): TextStyle {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return {
    fontSize: fontSize && fontSize * scale,
    lineHeight: lineHeight && lineHeight * scale,
  };
}

/** By how much a text is enlarged that stops growing at `largestScale`. */
export const useTextScale = (largestScale = Infinity) =>
  Math.min(useWindowDimensions().fontScale, largestScale);
