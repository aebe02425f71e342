import { FLIGHT_REFERENCE_SELL_KEY_REGEX } from '../limits/patterns';

/** Whether a sell key contains the flight of a flight reference. A sell key lists all flights of a journey. */
export function doesFlightReferenceMatchSellKey(flightReference: string, sellKey = ''): boolean {
  if (!sellKey) return false;
  const [beginning] = flightReference.split('^');
  if ((beginning || flightReference) === sellKey) return true;

  const parts = FLIGHT_REFERENCE_SELL_KEY_REGEX.exec(flightReference);
  if (!parts) return false;
  const [, year, month, day, carrier, number] = parts;
  // Blanks or zeros may separate carrier and number. No digit may follow the number: flight 12 is not flight 123.
  const flight = new RegExp(`${carrier}[^A-Za-z1-9]*${number}(?![0-9])`);
  return sellKey.includes(`${month}/${day}/${year}`) && flight.test(sellKey);
}
