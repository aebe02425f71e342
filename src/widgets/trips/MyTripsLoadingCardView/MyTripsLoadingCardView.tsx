import { View } from 'react-native';

import { Icon } from '@/assets';
import { ShadowView } from '@/components';
import { Shadows, useTheme } from '@/theme';

import { getStyles } from './styles';

/** A placeholder for the card of a trip, while it is not known yet whether there is a trip. */
export function MyTripsLoadingCardView() {
  const styles = getStyles(useTheme());
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card} aria-hidden>
      <View style={styles.picture} />
      <View style={styles.bottom}>
        <View style={styles.row}>
          <View style={[styles.block, styles.date]} />
          <View style={[styles.block, styles.status]} />
        </View>
        <View style={styles.row}>
          <View style={styles.texts}>
            <View style={[styles.block, styles.destination]} />
            <View style={[styles.block, styles.departure]} />
          </View>
          <Icon name="chevron_small_right" />
        </View>
      </View>
    </ShadowView>
  );
}
