import { StyleSheet, Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { buildOnce, type Theme, useTheme } from '@/theme';

export function CardNotice({ icon, text }: { icon: IconName; text: string }) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.notice}>
      <Icon name={icon} size={18} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    notice: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    text: { ...typography.paragraphBodySmallMedium, color: colors.text, flexShrink: 1 },
  }),
);
