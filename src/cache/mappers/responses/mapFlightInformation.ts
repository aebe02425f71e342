/*
 * Maps the flight status feed to a list of flights, with times normalized and airport codes
 * renamed to stations. The reason for an event is chosen by the app's language at the time of
 * mapping, so a record keeps its language if the user switches later.
 */
import { getLocale } from '@/model/dates';
import { LanguageCode } from '@/model/enumerations';
import type { FlightInformation } from '@/model/records';
import type { FlightInformationResponse } from '@/model/responses';

import { normalizeTime, pick } from './sparseResponses';

export function mapFlightInformationResponseToMemory({
  rss,
}: FlightInformationResponse): FlightInformation {
  const channel = rss ? rss.channel : undefined;
  // A feed without `rss`, channel or items gives an empty list of flights.
  const items = (channel ? channel.item : undefined) ?? [];
  const isEnglish = getLocale().languageCode === LanguageCode.EN;
  // The take-off and landing times use `||`, so an empty result of `normalizeTime` becomes
  // undefined and a flight that has not left has no such time. The scheduled and estimated times
  // keep what `normalizeTime` returns.
  return {
    flights: items.map(item => ({
      ...pick(item, 'flightNumber', 'flightDate', 'arrivalStatus', 'departureStatus'),
      estimatedDepartureTime: normalizeTime(item.estimatedDepartureTime),
      estimatedArrivalTime: normalizeTime(item.estimatedArrivalTime),
      scheduledDepartureTime: normalizeTime(item.scheduledDepartureTime),
      scheduledArrivalTime: normalizeTime(item.scheduledArrivalTime),
      departureStation: item.departureAirportCode,
      arrivalStation: item.destinationAirportCode,
      eventReason: (isEnglish ? item.eventReason_en : item.eventReason_fr) ?? undefined,
      takeOffTime: normalizeTime(item.takeOffTime) || undefined,
      touchGroundTime: normalizeTime(item.landingTouchGroundTime) || undefined,
    })),
  };
}
