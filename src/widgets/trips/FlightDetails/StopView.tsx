import { Text, View } from 'react-native';

import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import type { WallClock } from '@/model/dates';
import { getTerminalText } from '@/model/flights';
import { useTheme } from '@/theme';

import type { Stop } from './flightDetailItems';
import { getStopTimes, type StopKind } from './stopTexts';
import { getStyles } from './styles';

interface StopViewProps {
  kind: StopKind;
  stop: Stop;
  journeyDeparture: WallClock;
  isCancelled: boolean;
}

/** The time and the place at which a flight departs or arrives. */
export function StopView({ kind, stop, journeyDeparture, isCancelled }: StopViewProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { current, replaced } = getStopTimes(kind, stop, journeyDeparture);
  return (
    <View>
      <CompactText style={styles.time} aria-label={current.label}>
        <Text style={isCancelled && styles.struck}>{current.time}</Text>
        <CompactText style={styles.dayShift}>{current.dayShift}</CompactText>
      </CompactText>
      {replaced && (
        <CompactText style={styles.replacedTime} aria-label={replaced.label}>
          <Text style={styles.struck}>{replaced.time}</Text>
          {replaced.dayShift}
        </CompactText>
      )}
      <Text style={styles.text}>{stop.destination}</Text>
      {stop.terminal !== '' && (
        <Text style={styles.text}>{getTerminalText(localize, stop.terminal)}</Text>
      )}
    </View>
  );
}
