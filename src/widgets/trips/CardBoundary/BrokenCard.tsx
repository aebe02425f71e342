import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/assets';
import { ShadowView } from '@/components';
import { useLocalization } from '@/localization';
import { buildOnce, ColorPalette, Shadows, type Theme, useTheme } from '@/theme';

import { RefreshLink } from '../RefreshLink';

interface BrokenCardProps {
  cardWidth?: number;
  onRefresh: () => void;
}

export function BrokenCard({ cardWidth, onRefresh }: BrokenCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={[styles.card, { width: cardWidth }]}>
      <View style={styles.notice}>
        <Icon name="exclamation_circle" size={18} />
        <Text style={styles.text}>{localize('home.flightCard.error')}</Text>
      </View>
      <RefreshLink onPress={onRefresh} />
    </ShadowView>
  );
}

const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sm,
      padding: 20,
      borderRadius: 10,
      backgroundColor: ColorPalette.white,
    },
    notice: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    text: { ...typography.paragraphBodySmallMedium, color: colors.text, flexShrink: 1 },
  }),
);
