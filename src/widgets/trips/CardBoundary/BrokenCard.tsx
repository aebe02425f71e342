/*
 * Draws a white card that holds a CardFailure and passes it the refresh callback. Without a
 * cardWidth the width stays undefined, and the layout decides it.
 */
import { StyleSheet } from 'react-native';

import { ShadowView } from '@/components';
import { ColorPalette, Shadows } from '@/theme';

import { CardFailure } from '../CardNotice';

interface BrokenCardProps {
  cardWidth?: number;
  onRefresh: () => void;
}

export const BrokenCard = ({ cardWidth, onRefresh }: BrokenCardProps) => (
  <ShadowView shadow={Shadows.elevation4Blue} style={[styles.card, { width: cardWidth }]}>
    <CardFailure onRefresh={onRefresh} />
  </ShadowView>
);

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 10, backgroundColor: ColorPalette.white },
});
