/*
 * Draws a passenger's badge, name, state and membership number, for both the plain and the
 * selectable form of the bar. The wording comes from `passengerTexts`, and the block is hidden
 * from screen readers because the surrounding control announces the same facts in one label.
 */
import { Text, View } from 'react-native';

import { CompactText, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { getFormattedQuiloraNumber } from '@/model/validation';

import {
  getPassengerBadge,
  getPassengerName,
  getPassengerState,
  type ShownPassenger,
} from './passengerTexts';
import type { getStyles } from './styles';

interface PassengerBlockProps {
  passenger: ShownPassenger;
  /**
   * Passed in by the bar, which builds them from the theme, its transparency and whether there is
   * a number.
   */
  styles: ReturnType<typeof getStyles>;
}

/** The view around it has the label for screen readers. */
export function PassengerBlock({ passenger, styles }: PassengerBlockProps) {
  const { localize } = useLocalization();
  const { quiloraNumber } = passenger;
  // May be empty, in which case the name line is left out and the badge alone identifies the
  // passenger.
  const name = getPassengerName(passenger);
  return (
    <View style={styles.passenger} aria-hidden>
      <View style={styles.badge}>
        <CompactText style={styles.badgeText}>{getPassengerBadge(passenger)}</CompactText>
      </View>
      <TextColumn width={80} style={styles.texts}>
        {name !== '' && (
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        )}
        <Text style={styles.state}>{getPassengerState(passenger)}</Text>
        {quiloraNumber && (
          <Text style={styles.number}>
            {localize('passengerDetailsBar.quiloraNumber')}
            {getFormattedQuiloraNumber(quiloraNumber)}
          </Text>
        )}
      </TextColumn>
    </View>
  );
}
