import { requireFound } from './find';
import { type Flight, getFlightsOnDate, type Schedule } from './schedule';

/**
 * The key of a journey in services outside the reservation system: "QB101 05/02/2030 YYZ-YUL", with "^" between flights. To find
 * the journey of a flight, the app checks whether the key contains the carrier, number and date of the flight.
 */
export function getSellKey(flights: readonly Flight[]): string {
  return flights
    .map(({ carrierCode, number, departure, origin, destination }) => {
      const [year, month, day] = departure.slice(0, 10).split('-');
      return `${carrierCode}${number} ${month}/${day}/${year} ${origin}-${destination}`;
    })
    .join('^');
}

export function getFlightsOfSellKey(schedule: Schedule, sellKey: string): Flight[] {
  return sellKey.split('^').map(part => {
    const match = /^(\w\w)(\d+) (\d\d)\/(\d\d)\/(\d{4}) /.exec(part) ?? undefined;
    const [, carrierCode, number, month, day, year] = requireFound(match, 'Flight');
    const flights = getFlightsOnDate(schedule, `${year}-${month}-${day}`, { carrierCode, number });
    return requireFound(flights[0], 'Flight');
  });
}

export function getFareKey(productClass: string, flights: readonly Flight[]): string {
  return `${productClass} ${getSellKey(flights)}`;
}

export function getProductOfFareKey(fareKey: string): string {
  return fareKey.slice(0, 2);
}
