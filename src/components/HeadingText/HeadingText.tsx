import type { Ref } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { useLocalization } from '@/localization';

import { usePageTitle } from './usePageTitle';

export type HeadingLevel = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

interface HeadingTextProps {
  ref?: Ref<Text>;
  style: StyleProp<TextStyle>;
  title: string;
  /** Spoken in place of the title. */
  accessibilityTitle?: string;
  numberOfLines?: number;
  headingLevel?: HeadingLevel;
}

export function HeadingText({
  title,
  accessibilityTitle = title,
  headingLevel = 'h1',
  ...text
}: HeadingTextProps) {
  const { localize } = useLocalization();
  usePageTitle(headingLevel === 'h1' ? title : '');
  // Only browsers know levels.
  const level = { 'aria-level': Number(headingLevel.slice(1)) };
  return (
    <Text
      {...text}
      {...level}
      role="heading"
      aria-label={`${localize(`headingLevel.${headingLevel}`)} ${accessibilityTitle}`}
    >
      {title}
    </Text>
  );
}
