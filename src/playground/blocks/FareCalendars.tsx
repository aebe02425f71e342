/*
 * Shows a fare calendar with one sample day for each kind of availability, plus a day that is
 * still loading. All dates are offsets from one base date, which is also the first selection.
 * Pressing a date moves the selection.
 */
import { useState } from 'react';

import { addTimespan, convertLocalToUtc } from '@/model/dates';
import { FareAvailability } from '@/model/enumerations';
import type { CalendarFare } from '@/model/records';
import { LowFareCalendar } from '@/widgets/flights';

import { Block } from '../Block';

const { Available, None, SoldOut } = FareAvailability;

export function FareCalendars() {
  // The initializer runs on the first render only. Computing the date on each render could shift
  // the fares away from the selected date.
  const [inAWeek] = useState(() => addTimespan(convertLocalToUtc(), { days: 7 }));
  const [selectedDate, setSelectedDate] = useState(inAWeek);
  const day = (days: number) => addTimespan(inAWeek, { days });
  // The samples run from two days before the base date to three days after it, while the calendar
  // allows 360.
  const lowFares: CalendarFare[] = [
    { date: day(-2), fareAvailability: Available, lowestPrice: 1234 },
    { date: day(-1), fareAvailability: None },
    { date: day(0) },
    { date: day(1), fareAvailability: SoldOut },
    { date: day(2), fareAvailability: Available, lowestPrice: 0, isFreeMove: true },
    { date: day(3), loading: true },
  ];
  return (
    <Block title="Low Fare Calendar">
      <LowFareCalendar
        lowFares={lowFares}
        selectedDate={selectedDate}
        initialDate={inAWeek}
        minDate={day(-2)}
        maxDate={day(360)}
        onDatePress={setSelectedDate}
      />
    </Block>
  );
}
