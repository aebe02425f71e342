import { Text } from 'react-native';

import { Shadows, useTheme } from '@/theme';

import { HeadingText } from '../HeadingText';
import { ShadowView } from '../ShadowView';
import { getStyles } from './styles';

interface SheetTitleProps {
  title: string;
  titleAccessibilityText?: string;
  subtitle?: string;
}

export function SheetTitle({ title, titleAccessibilityText, subtitle }: SheetTitleProps) {
  const styles = getStyles(useTheme(), 0, 0);
  const heading = title !== '' && (
    <HeadingText
      headingLevel="h2"
      title={title}
      accessibilityTitle={titleAccessibilityText}
      style={styles.title}
    />
  );
  if (subtitle === undefined) return heading;
  return (
    <ShadowView shadow={Shadows.elevation3BottomSheet} style={styles.header}>
      {heading}
      <Text style={styles.subtitle}>{subtitle}</Text>
    </ShadowView>
  );
}
