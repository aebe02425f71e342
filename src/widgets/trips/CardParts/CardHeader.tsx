import { Text, View } from 'react-native';

import { LimitedText, LONG_WORD_SCALE, TextColumn } from '@/components';
import { FlightStatus } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { isRoundedBadge, StatusBadge } from '../StatusBadge';
import { getStyles } from './styles';

interface CardHeaderProps {
  title: string;
  subtitle: string;
  /** Without a status, there is no badge. */
  status?: FlightStatus;
  /** Called when the traveller presses the badge "See details". */
  onSeeDetails?: () => void;
}

export function CardHeader({ title, subtitle, status, onSeeDetails }: CardHeaderProps) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.header}>
      <TextColumn accessible width={120}>
        <LimitedText largestScale={LONG_WORD_SCALE} style={styles.title}>
          {title}
        </LimitedText>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </TextColumn>
      {status !== undefined && (
        <View style={isRoundedBadge(status) && styles.roundedBadge}>
          <StatusBadge
            status={status}
            onPress={status === FlightStatus.SeeDetails ? onSeeDetails : undefined}
          />
        </View>
      )}
    </View>
  );
}
