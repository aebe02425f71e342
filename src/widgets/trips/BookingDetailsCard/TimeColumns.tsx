/*
 * Lays out the titled columns for boarding, departure and arrival. The values come in as finished
 * nodes, so that the loaded card can pass times and the loading card blocks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface TimeColumnsProps {
  boarding: ReactNode;
  departure: ReactNode;
  arrival: ReactNode;
}

export function TimeColumns({ boarding, departure, arrival }: TimeColumnsProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Two nested views are needed: the inner one is shifted left by spacing.md + 1, and the outer
  // one clips what sticks out, which hides the leftmost line even after the columns wrap.
  return (
    <View style={styles.timesFrame}>
      <View style={styles.times}>
        <View style={styles.time}>
          <CompactText style={styles.label}>
            {localize('bookingDetailsCard.boardingTitle')}
          </CompactText>
          {boarding}
        </View>
        <View style={styles.time}>
          <CompactText style={styles.label}>
            {localize('bookingDetailsCard.departureTitle')}
          </CompactText>
          {departure}
        </View>
        <View style={[styles.time, styles.lastTime]}>
          <CompactText style={styles.label}>
            {localize('bookingDetailsCard.arrivalTitle')}
          </CompactText>
          {arrival}
        </View>
      </View>
    </View>
  );
}
