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

/**
 * Android reports a double tap as an action, which must be listed. iPhones report it separately, and would read out the name of
 * the action.
 */
const DOUBLE_TAP = operatingSystem === 'ios' ? [] : [{ name: 'activate' }];

interface LowFareCalendarProps {
  lowFares: readonly CalendarFare[];
  selectedDate?: WallClock;
  /** The day in the middle at first. The caller loads the fares of the seven days around it. */
  initialDate: WallClock;
  minDate: WallClock;
  maxDate: WallClock;
  /** Resolves when the day is selected, or when its flights could not be loaded. */
  onDatePress: (day: WallClock) => Promise<void> | void;
  /** Called once for every seven days that come into view. Load the fares of the seven days around `middle`. */
  onAddEarlierDates?: (middle: WallClock) => void;
  onAddLaterDates?: (middle: WallClock) => void;
}

/** The days to which a flight can be moved. All dates are local dates of the departure airport. */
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
  // After each press, scroll to the selected day. It may be out of view if the flights of the pressed day could not be loaded.
  useEffectSkipFirst(() => {
    const shown = days.find(isSelected);
    if (shown) list.current?.scrollToItem({ item: shown, viewPosition: 0.5 });
  }, [handledPressCount]);

  // On phones, a screen reader treats the calendar as one element until the traveller opens it with a double tap.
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
      // Keeps the screen reader in the calendar when it is opened. Phones would otherwise remove the view that was just read out.
      collapsable={false}
      accessible={!isReadDayByDay}
      aria-label={isReadDayByDay ? undefined : summary}
      // Without a list, Android keeps the old actions. So pass an empty one.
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

/** The index of the day at the left edge when `date` is in the middle. It is a fraction if the edge is within a day. */
function getInitialScrollIndex(days: WallClock[], date: WallClock, daysInWindow: number): number {
  const place = days[0] ? countDaysBetween(days[0], date) : 0;
  return Math.max(0, place + 0.5 - daysInWindow / 2);
}
