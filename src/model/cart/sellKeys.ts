import { FLIGHT_REFERENCE_SELL_KEY_REGEX } from '../limits/patterns';

/** Whether a sell key, which names the flights of a whole journey, contains the flight of a flight reference. */
export function doesFlightReferenceMatchSellKey(flightReference: string, sellKey = ''): boolean {
  if (!sellKey) return false;
  const [beginning] = flightReference.split('^');
  if ((beginning || flightReference) === sellKey) return true;

  const parts = FLIGHT_REFERENCE_SELL_KEY_REGEX.exec(flightReference);
  if (!parts) return false;
  const [, year, month, day, carrier, number] = parts;
  // Fillers may stand between the two. The number must end there: flight 12 is not flight 123.
  const flight = new RegExp(`${carrier}[^A-Za-z1-9]*${number}(?![0-9])`);
  return sellKey.includes(`${month}/${day}/${year}`) && flight.test(sellKey);
}
