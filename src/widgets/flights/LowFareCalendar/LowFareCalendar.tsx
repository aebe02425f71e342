import { useCallback, useMemo, useRef, useState } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';

import { useCompactScale } from '@/components';
import { useEffectSkipFirst } from '@/domain/common';
import { useLocalization } from '@/localization';
import {
  countDaysBetween,
  DateFormatVariant,
  getFormattedDate,
  getLocale,
  type WallClock,
} from '@/model/dates';
import type { CalendarFare } from '@/model/records';
import { operatingSystem } from '@/platform/operatingSystem';
import { useTheme } from '@/theme';

import { findFare, getCalendarDays, isSelectableDay } from './calendarDays';
import { DayButton } from './DayButton';
import { getFareText } from './fareTexts';
import { DAY_WIDTHS, GAP, getStyles } from './styles';
import { useFareRequests } from './useFareRequests';

/** A double tap is one of Android's actions. iPhones tell of it apart, and read out the names of whatever actions there are. */
const DOUBLE_TAP = operatingSystem === 'ios' ? [] : [{ name: 'activate' }];

interface LowFareCalendarProps {
  lowFares: readonly CalendarFare[];
  selectedDate?: WallClock;
  /** Stands in the middle at first. Whoever shows the calendar has the fares of the seven days around it. */
  initialDate: WallClock;
  minDate: WallClock;
  maxDate: WallClock;
  /** Ends when the day is selected, or cannot be. */
  onDatePress: (day: WallClock) => Promise<void> | void;
  /** Days have come into sight whose fares are wanted: the seven around this one. */
  onAddEarlierDates?: (middle: WallClock) => void;
  onAddLaterDates?: (middle: WallClock) => void;
}

/** The days to which a flight can be moved. All dates are days of the station where it departs. */
export function LowFareCalendar(props: LowFareCalendarProps) {
  const { lowFares, selectedDate, minDate, maxDate, onDatePress } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { width } = useWindowDimensions();
  const cellWidth = DAY_WIDTHS[getLocale().languageCode] * useCompactScale() + GAP;

  const [initialDate] = useState(props.initialDate);
  const days = useMemo(() => getCalendarDays({ minDate, maxDate }), [minDate, maxDate]);
  const isSelected = (day: WallClock) =>
    selectedDate !== undefined && countDaysBetween(day, selectedDate) === 0;
  const onViewableItemsChanged = useFareRequests({ ...props, initialDate });
  const list = useRef<FlatList<WallClock>>(null);
  const [handledPressCount, setHandledPressCount] = useState(0);
  const choose = useCallback(
    async (day: WallClock) => {
      await onDatePress(day);
      setHandledPressCount(count => count + 1);
    },
    [onDatePress],
  );
  // The day whose flights show. If those of the pressed one could not be had, it may be out of sight.
  useEffectSkipFirst(() => {
    const shown = days.find(isSelected);
    if (shown) list.current?.scrollToItem({ item: shown, viewPosition: 0.5 });
  }, [handledPressCount]);

  // A screen reader on a phone takes the calendar for one element, until a double tap opens it.
  const [isReadDayByDay, setIsReadDayByDay] = useState(false);
  const readDayByDay = () => setIsReadDayByDay(true);
  const summary = localize('lowFareCalendar.initialState.accessibilityLabel', {
    date: selectedDate
      ? getFormattedDate(selectedDate, DateFormatVariant.WeeklyFullDateAccessibility)
      : '',
    status: selectedDate ? getFareText(findFare(lowFares, selectedDate)) : '',
  });
  return (
    <View
      role="radiogroup"
      accessible={!isReadDayByDay}
      aria-label={isReadDayByDay ? undefined : summary}
      // Android keeps the old actions unless it gets a list, be it empty.
      accessibilityActions={isReadDayByDay ? [] : DOUBLE_TAP}
      onAccessibilityAction={readDayByDay}
      onAccessibilityTap={readDayByDay}
    >
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        importantForAccessibility={isReadDayByDay ? 'auto' : 'no-hide-descendants'}
        data={days}
        extraData={props}
        keyExtractor={day => getFormattedDate(day, DateFormatVariant.ISO8601ShortDate)}
        renderItem={({ item: day }) => (
          <View style={[styles.cell, { width: cellWidth }]}>
            <DayButton
              day={day}
              fare={findFare(lowFares, day)}
              isEnabled={isSelectableDay(day, { minDate, maxDate })}
              isSelected={isSelected(day)}
              onPress={choose}
            />
          </View>
        )}
        getItemLayout={(_, index) => ({
          index,
          length: cellWidth,
          offset: GAP / 2 + cellWidth * index,
        })}
        initialScrollIndex={getInitialScrollIndex(days, initialDate, width / cellWidth)}
        onViewableItemsChanged={onViewableItemsChanged}
        contentContainerStyle={styles.days}
      />
    </View>
  );
}

/** The place, maybe within a day, that is at the left edge when the date is in the middle. */
function getInitialScrollIndex(days: WallClock[], date: WallClock, daysInWindow: number): number {
  const place = days[0] ? countDaysBetween(days[0], date) : 0;
  return Math.max(0, place + 0.5 - daysInWindow / 2);
}
