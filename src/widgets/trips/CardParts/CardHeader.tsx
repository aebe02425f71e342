import { Text, View } from 'react-native';

import { TextColumn } from '@/components';
import { DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { StatusBadge } from '../StatusBadge';
import { getStyles } from './styles';

interface CardHeaderProps {
  day: WallClock;
  flightNumbers: string;
  /** Without one there is no badge. */
  status?: FlightStatus;
  /** A press on the badge that asks for it. */
  onSeeDetails: () => void;
}

export function CardHeader({ day, flightNumbers, status, onSeeDetails }: CardHeaderProps) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.header}>
      <TextColumn accessible width={120}>
        <Text style={styles.day}>{getFormattedDate(day, DateFormatVariant.ShortDate)}</Text>
        <Text style={styles.flightNumbers}>{flightNumbers}</Text>
      </TextColumn>
      {status !== undefined && (
        <StatusBadge
          status={status}
          onPress={status === FlightStatus.SeeDetails ? onSeeDetails : undefined}
        />
      )}
    </View>
  );
}
