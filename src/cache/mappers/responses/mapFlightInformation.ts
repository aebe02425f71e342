import { getLocale } from '@/model/dates';
import { LanguageCode } from '@/model/enumerations';
import type { FlightInformation } from '@/model/records';
import type { FlightInformationResponse } from '@/model/responses';

import { pick, readTime } from './answers';

export function mapFlightInformationResponseToMemory({
  rss,
}: FlightInformationResponse): FlightInformation {
  const channel = rss ? rss.channel : undefined;
  const items = (channel ? channel.item : undefined) ?? [];
  const isEnglish = getLocale().languageCode === LanguageCode.EN;
  return {
    flights: items.map(item => ({
      ...pick(item, 'flightNumber', 'flightDate', 'arrivalStatus', 'departureStatus'),
      estimatedDepartureTime: readTime(item.estimatedDepartureTime),
      estimatedArrivalTime: readTime(item.estimatedArrivalTime),
      scheduledDepartureTime: readTime(item.scheduledDepartureTime),
      scheduledArrivalTime: readTime(item.scheduledArrivalTime),
      departureStation: item.departureAirportCode,
      arrivalStation: item.destinationAirportCode,
      eventReason: (isEnglish ? item.eventReason_en : item.eventReason_fr) ?? undefined,
      takeOffTime: readTime(item.takeOffTime) || undefined,
      touchGroundTime: readTime(item.landingTouchGroundTime) || undefined,
    })),
  };
}
