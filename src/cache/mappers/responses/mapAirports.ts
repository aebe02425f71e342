import type { Airport, TravelAlert } from '@/model/records';
import type { AirportsResponse, TravelAlertsResponse } from '@/model/responses';
import { apiStringToBoolean, mapIfDefined } from '@/model/utilities';

import { pick } from './sparseResponses';

export function mapAirportsResponseToMemory({ airportList }: AirportsResponse): Airport[] {
  return (airportList ?? []).map(airport => ({
    ...pick(airport, 'iataCode', 'provinceStateCode'),
    active: apiStringToBoolean(airport.active),
    activeOnWeb: apiStringToBoolean(airport.activeOnWeb),
    countries: airport.country.map(country => pick(country, 'countryName')),
    cities: mapIfDefined(airport.city, cities =>
      cities.map(({ name }) => ({
        names: (name ?? []).map(({ lang, value }) => ({ lang, value: value ?? '' })),
      })),
    ),
    airportNames: airport.airportNameList.map(name => pick(name, 'name', 'longName', 'lang')),
    carriers: airport.carriers.map(({ value }) => ({ value: value ?? '' })),
    terminals: airport.terminals.map(terminal => pick(terminal, 'carrierCode', 'value')),
    securityGates: (airport.securityGates ?? []).map(gate => pick(gate, 'destination', 'value')),
  }));
}

export function mapTravelAlertsResponseToMemory(alerts: TravelAlertsResponse): TravelAlert[] {
  return (alerts ?? []).map(({ alertType, title, summary, modifiedDate }) => ({
    alertType: alertType ?? 0,
    title: title ?? '',
    summary: summary ?? '',
    modifiedDate: modifiedDate ?? '',
  }));
}
