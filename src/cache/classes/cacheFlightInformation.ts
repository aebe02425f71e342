import { CachePropertyType as Type, flightInformation, legOperation } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, secondsAgo, writeTime } from './age';

/** The live feed's departures from one airport, or from all airports, on three days. */
export class CacheFlightInformation extends storedClass(flightInformation, {
  primaryKey: 'identifier',
  storeFields: {
    departureAirport: Type.OptionalString,
    startDate: Type.Date,
    endDate: Type.Date,
    /** The airport and the first day, as in "YYZ2030-05-02". For all airports, only the day. */
    identifier: Type.String,
    ...writeTime,
  },
}) {
  static readonly expiryInSeconds = 60;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < secondsAgo(CacheFlightInformation.expiryInSeconds);
  }
}

/** The last status of a leg in the reservation system. */
export class CacheLegOperation extends storedClass(legOperation, {
  primaryKey: 'legKey',
  storeFields: {
    /** An update of the live feed from before this time is outdated. In milliseconds since 1970. */
    disprovesUntil: Type.OptionalDouble,
    ...writeTime,
  },
}) {}
