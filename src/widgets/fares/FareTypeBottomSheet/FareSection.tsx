/*
 * Builds the sections of a fare description: lists of lines that share one icon, and the points
 * earned. Both put their content into `Row`, which pairs an icon with a text and takes a separate
 * label for screen readers. The visible text is pieced together from several parts, while the
 * label gives the whole line at once.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import type { IconName } from '@/assets';
import { HeadingText, LineIcon } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import type { FareLine } from './fareDescriptions';
import { formatFootnoteMarks, getFareLineLabel } from './fareLineTexts';
import { getStyles } from './styles';

interface FareSectionProps {
  title?: TextKey;
  subtitle?: TextKey;
  icon: IconName;
  /** If there are no lines, the section is not shown. */
  lines?: readonly FareLine[];
}

/**
 * The text of a line is also its React key, so it must be unique within the section.
 */
export function FareSection({ title, subtitle, icon, lines = [] }: FareSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Comes after the hooks, because React needs the same hooks to run on every render, even if the
  // lines appear later.
  if (lines.length === 0) return null;
  return (
    <View style={styles.section}>
      {title && <SectionTitle title={title} />}
      {subtitle && <Text style={styles.sectionSubtitle}>{localize(subtitle)}</Text>}
      {lines.map(line => (
        <Row key={line.text} icon={icon} label={getFareLineLabel(line)}>
          {localize(line.text)}
          {formatFootnoteMarks(line)}
          {line.rest && localize(line.rest)}
          {line.subtitle && (
            <Text style={styles.lineSubtitle}>{`\n${localize(line.subtitle)}`}</Text>
          )}
        </Row>
      ))}
    </View>
  );
}

/** Shows the minimum number of points that the fare earns. */
export function PointsSection({ amount }: { amount: number }) {
  // The visible sentence is split into two texts so that the amount between them can have its own
  // style. The label uses a single text with the amount filled in.
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.section}>
      <SectionTitle title="fareTypeBottomSheet.earn" />
      <Row
        icon="plane_horizontal_filled"
        label={localize('fareTypeBottomSheet.earn.accessibilityLabel', { amount })}
      >
        {localize('fareTypeBottomSheet.earn.first')}
        <Text style={styles.points}>{amount}</Text>
        {localize('fareTypeBottomSheet.earn.last')}
      </Row>
    </View>
  );
}

function SectionTitle({ title }: { title: TextKey }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return <HeadingText headingLevel="h2" title={localize(title)} style={styles.sectionTitle} />;
}

/**
 * The children may mix strings and nested `Text` elements, as they are placed inside one `Text`
 * and flow as one paragraph. No spaces are added between them.
 */
interface RowProps {
  icon: IconName;
  /**
   * Replaces the children for screen readers, so it has to cover everything they show.
   */
  label: string;
  children: ReactNode;
}

function Row({ icon, label, children }: RowProps) {
  const styles = getStyles(useTheme());
  // Only the cross gets a colour here; for other icons, undefined leaves the choice to `LineIcon`.
  const color = icon === 'close_thick' ? ColorPalette.red700 : undefined;
  return (
    <View style={styles.row}>
      <LineIcon name={icon} size={16} color={color} lineHeight={styles.rowText.lineHeight} />
      <Text aria-label={label} style={styles.rowText}>
        {children}
      </Text>
    </View>
  );
}
