import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import type { TimeZone } from '../records/station';
import { addDaysToDate, countDaysBetween, parseDateFromMMYY } from './calendar';
import { DateFormatVariant } from './dateFormats';
import { getFormattedDate } from './formattedDate';
import { convertToTimeZone } from './timeZones';
import { convertLocalToUtc } from './wallClock';

const TORONTO: TimeZone = {
  timeZoneCode: 'ET',
  standardVariation: -300,
  timeZoneVariations: [
    { startUtc: '2024-03-10T07:00:00', endUtc: '2024-11-03T06:00:00', variation: -240 },
    { startUtc: '2025-03-09T07:00:00', variation: -240 },
  ],
};

describe.each(['America/Toronto', 'America/Vancouver', 'Asia/Tokyo', 'Asia/Riyadh'])(
  'on a device in %s',
  zone => {
    setDeviceTimeZone(zone);

    test.each([
      ['in winter', '2024-12-05T10:00:00', '2024-12-05T15:00:00Z'],
      ['in summer', '2024-06-05T10:00:00', '2024-06-05T14:00:00Z'],
      ['just before the clocks go forward', '2024-03-10T01:59:00', '2024-03-10T06:59:00Z'],
      ['just after the clocks go forward', '2024-03-10T03:00:00', '2024-03-10T07:00:00Z'],
      ['on the morning after the clocks go forward', '2024-03-10T06:30:00', '2024-03-10T10:30:00Z'],
      ['just before the clocks go back', '2024-11-03T00:59:00', '2024-11-03T04:59:00Z'],
      ['just after the clocks go back', '2024-11-03T02:00:00', '2024-11-03T07:00:00Z'],
      [
        'in a period of the time zone that has no end',
        '2035-06-05T10:00:00',
        '2035-06-05T14:00:00Z',
      ],
    ])('a station time %s is converted to the right instant', (_when, localTime, instant) => {
      expect(convertToTimeZone(TORONTO, localTime)).toEqual(new Date(instant));
      expect(convertToTimeZone(TORONTO, convertLocalToUtc(localTime))).toEqual(new Date(instant));
    });

    test.each([
      // On this day, the clocks of Toronto and Vancouver skip this hour.
      ['2024-03-10T02:30:00', '2024-03-10T02:30:00'],
      ['2024-06-05T10:00:00.0000000', '2024-06-05T10:00:00'],
      ['2024-06-05', '2024-06-05T00:00:00'],
      ['0001-01-01T00:00:00', '0001-01-01T00:00:00'],
    ])('the station time "%s" is shown as it is written', (text, shown) => {
      const clock = convertLocalToUtc(text);
      expect(getFormattedDate(clock, DateFormatVariant.ISO8601FullDate)).toBe(shown);
    });

    test('dates of the device are shown on its own calendar', () => {
      const onDevice = (date: Date) =>
        getFormattedDate(date, DateFormatVariant.ISO8601FullDate, true);
      const lateEvening = new Date(2024, 2, 9, 23, 30);

      expect(onDevice(lateEvening)).toBe('2024-03-09T23:30:00');
      expect(onDevice(addDaysToDate(lateEvening, 2))).toBe('2024-03-11T23:30:00');
      expect(onDevice(addDaysToDate(lateEvening, -9))).toBe('2024-02-29T23:30:00');
      expect(onDevice(parseDateFromMMYY('07/27', '/'))).toBe('2027-07-01T00:00:00');
      // At that time, Riyadh's offset from UTC was not in full minutes.
      expect(onDevice(new Date(1940, 4, 17))).toBe('1940-05-17T00:00:00');
      expect(convertLocalToUtc(lateEvening)).toEqual(convertLocalToUtc('2024-03-09T23:30:00'));
    });

    test('the midnights between two station times are counted', () => {
      const newYearsEve = convertLocalToUtc('2024-12-31T23:30:00');
      const newYear = convertLocalToUtc('2025-01-01T01:10:00');
      expect(countDaysBetween(newYearsEve, newYear)).toBe(1);
      expect(countDaysBetween(newYear, newYearsEve)).toBe(-1);
      expect(countDaysBetween(newYear, convertLocalToUtc('2025-01-01T23:59:00'))).toBe(0);
    });
  },
);
