import { CachePropertyType as Type, flightInformation, legOperation } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, secondsAgo, writeTime } from './age';

/** The flights that leave an airport over three days. */
export class CacheFlightInformation extends storedClass(flightInformation, {
  primaryKey: 'identifier',
  storeFields: {
    departureAirport: Type.OptionalString,
    startDate: Type.Date,
    endDate: Type.Date,
    /** The airport and the first day, as in "YYZ2030-05-02". */
    identifier: Type.String,
    ...writeTime,
  },
}) {
  static readonly expiryInSeconds = 60;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < secondsAgo(CacheFlightInformation.expiryInSeconds);
  }
}

/** What the reservation system last told of each leg of a trip. */
export class CacheLegOperation extends storedClass(legOperation, {
  primaryKey: 'legKey',
  storeFields: {
    /** Whatever the live feed told before is disproved. */
    disprovesUntil: Type.OptionalDouble,
    ...writeTime,
  },
}) {}
