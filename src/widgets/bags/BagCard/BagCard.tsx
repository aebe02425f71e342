import { View } from 'react-native';

import { PressArea, ShadowView } from '@/components';
import { Shadows, useTheme } from '@/theme';

import { BagCardBody } from './BagCardBody';
import { type BagCardTexts, getBagCardLabel } from './bagTexts';
import { getStyles } from './styles';

interface BagCardProps extends BagCardTexts {
  /** Without it, the card cannot be pressed. */
  onSelect?: () => void;
}

/** Describes a kind of bag, and shows its price. */
export function BagCard({ onSelect, ...texts }: BagCardProps) {
  const styles = getStyles(useTheme());
  const label = getBagCardLabel(texts);
  if (!onSelect) {
    const level = { 'aria-level': 3 }; // only browsers support heading levels
    return (
      <View {...level} accessible role="heading" aria-label={label} style={styles.card}>
        <BagCardBody {...texts} />
      </View>
    );
  }
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.shadow}>
      <PressArea label={label} onPress={onSelect} style={styles.card}>
        <BagCardBody {...texts} />
      </PressArea>
    </ShadowView>
  );
}
