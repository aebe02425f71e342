import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type Text, type TextStyle } from 'react-native';

import { useLocalization } from '@/localization';

import { COMPACT_SCALE } from '../CompactText';
import { LimitedText } from '../LimitedText';
import { usePageTitle } from './usePageTitle';

export type HeadingLevel = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

/** The largest font size at which a narrow phone has room for long words. */
const LARGEST_SIZE = 34;

interface HeadingTextProps {
  ref?: Ref<Text>;
  style: StyleProp<TextStyle>;
  title: string;
  /** Read out instead of the title. */
  accessibilityTitle?: string;
  numberOfLines?: number;
  headingLevel?: HeadingLevel;
  /** For headings with little room, as in an app bar. They grow no more than a `CompactText`. */
  isCompact?: boolean;
}

export function HeadingText({
  title,
  accessibilityTitle = title,
  headingLevel = 'h1',
  isCompact = false,
  ...text
}: HeadingTextProps) {
  const { localize } = useLocalization();
  usePageTitle(headingLevel === 'h1' ? title : '');
  // Only browsers support heading levels.
  const level = { 'aria-level': Number(headingLevel.slice(1)) };
  const { fontSize = LARGEST_SIZE } = StyleSheet.flatten(text.style);
  return (
    <LimitedText
      largestScale={isCompact ? COMPACT_SCALE : LARGEST_SIZE / fontSize}
      {...text}
      {...level}
      role="heading"
      aria-label={`${localize(`headingLevel.${headingLevel}`)} ${accessibilityTitle}`}
    >
      {title}
    </LimitedText>
  );
}
