import { useState } from 'react';

import { convertLocalToUtc, type WallClock } from '@/model/dates';
import { FareAvailability } from '@/model/enumerations';
import type { CalendarFare } from '@/model/records';
import { LowFareCalendar } from '@/widgets/flights';

import { Block } from '../Block';

const { Available, None, SoldOut } = FareAvailability;

const march = (day: number) => convertLocalToUtc(`2030-03-${String(day).padStart(2, '0')}`);

const FARES: CalendarFare[] = [
  { date: march(2), fareAvailability: Available, lowestPrice: 0 },
  { date: march(3), fareAvailability: SoldOut },
  { date: march(4), fareAvailability: Available, isFreeMove: true },
  { date: march(5), fareAvailability: Available, lowestPrice: 1234 },
  { date: march(6), fareAvailability: None },
  { date: march(8), loading: true },
];

export function FareCalendars() {
  const [selectedDate, setSelectedDate] = useState(march(4));
  const [fares, setFares] = useState(FARES);
  const addFares = (date: WallClock) =>
    setFares(known => [...known, { date, fareAvailability: Available, lowestPrice: 120 }]);
  return (
    <Block title="Calendar of Low Fares" look="white">
      <LowFareCalendar
        lowFares={fares}
        selectedDate={selectedDate}
        initialDate={march(4)}
        minDate={march(2)}
        maxDate={convertLocalToUtc('2031-03-02')}
        onDatePress={setSelectedDate}
        onAddEarlierDates={addFares}
        onAddLaterDates={addFares}
      />
    </Block>
  );
}
