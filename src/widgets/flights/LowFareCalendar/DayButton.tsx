import { memo } from 'react';
import { ActivityIndicator } from 'react-native';

import { CompactText, PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import type { CalendarFare } from '@/model/records';
import { useTheme } from '@/theme';

import { getFareText, isFareLoading } from './fareTexts';
import { getStyles } from './styles';

interface DayButtonProps {
  day: WallClock;
  fare?: CalendarFare;
  isEnabled: boolean;
  isSelected: boolean;
  onPress: (day: WallClock) => void;
}

/** Memoized, because the list renders all its days again whenever some more come into view. */
export const DayButton = memo(function DayButton(props: DayButtonProps) {
  const { day, fare, isEnabled, isSelected, onPress } = props;
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  const isLoading = isEnabled && isFareLoading(fare);
  const loading = localize('lowFareCalendar.loading.accessibilityLabel');
  const fareText = isEnabled && !isLoading ? getFareText(fare) : '';
  const spokenDate = getFormattedDate(day, DateFormatVariant.WeeklyFullDateAccessibility);
  const textColor = isSelected && styles.textOfSelected;
  return (
    <PressArea
      label={[spokenDate, isLoading ? loading : fareText].filter(Boolean).join(', ')}
      role="radio"
      aria-checked={isSelected}
      disabled={!isEnabled || isLoading}
      onPress={() => onPress(day)}
      style={[styles.day, !isEnabled && styles.disabledDay, isSelected && styles.selectedDay]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={theme.colors.text} aria-label={loading} />
      ) : (
        <CompactText style={[styles.date, textColor]}>
          {isEnabled ? getFormattedDate(day, DateFormatVariant.WeeklyShortDate) : '--'}
        </CompactText>
      )}
      {fareText !== '' && <CompactText style={[styles.fare, textColor]}>{fareText}</CompactText>}
    </PressArea>
  );
});
