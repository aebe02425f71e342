/*
 * Renders the building blocks of a menu: a group of rows with an optional heading, a pressable row
 * with icon and text, and a row that opens a web page. The link row delegates to the plain row, so
 * both share one layout and one pressed style. Texts arrive as localization keys and are
 * translated here, at render time.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { HeadingText, PressArea } from '@/components';
import { openBrowser } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import type { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface MenuSectionProps {
  title?: TextKey;
  children: ReactNode;
}

/**
 * Without a title, no heading is rendered and the children keep the same spacing.
 */
export function MenuSection({ title, children }: MenuSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.section}>
      {title && (
        <HeadingText headingLevel="h2" title={localize(title)} style={styles.sectionTitle} />
      )}
      {children}
    </View>
  );
}

interface MenuRowProps {
  icon: IconName;
  text: TextKey;
  /** Read out instead of `text`. */
  accessibilityText?: TextKey;
  role?: 'button' | 'link';
  onPress: () => void;
}

/**
 * `accessibilityText` falls back to `text`, so a row without a special label is read out as it is
 * shown.
 */
export function MenuRow({ icon, text, accessibilityText = text, role, onPress }: MenuRowProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <PressArea
      label={localize(accessibilityText)}
      role={role}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.rowPressed]}
    >
      <Icon name={icon} />
      <Text style={styles.rowText}>{localize(text)}</Text>
    </PressArea>
  );
}

/**
 * `onPress` and `role` are left out because `MenuLink` sets both itself.
 */
interface MenuLinkProps extends Pick<MenuRowProps, 'icon' | 'text'> {
  link: BrowserLink;
}

/** Opens a page of the airline's website. The menu stays open. */
export function MenuLink({ link, ...row }: MenuLinkProps) {
  return <MenuRow {...row} role="link" onPress={() => openBrowser(link)} />;
}
