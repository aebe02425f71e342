import { getLocale } from '../dates/locale';
import { AirportCode } from '../enumerations/airports';
import type { Airport } from '../records/airport';
import type { Localize } from '../utilities/localize';

/** The terminal of a carrier's flights at an airport. Empty if it is unknown. */
export function getTerminal(
  airports: readonly Airport[],
  airportCode: string,
  flightIdentifier: string | undefined,
): string {
  if (!flightIdentifier) return '';
  const terminals = findAirport(airports, airportCode)?.terminals;
  const terminal = terminals?.find(({ carrierCode = '' }) =>
    flightIdentifier.startsWith(carrierCode),
  );
  return terminal?.value ?? '';
}

/** "Terminal 1", even if the airline's data only contains "1". */
export function getTerminalText(localize: Localize, terminal: string): string {
  const label = localize('flights.terminalLabel');
  return terminal.includes(label) ? terminal : `${label} ${terminal}`;
}

/** "Toronto", or with the full name "Toronto, ON (Pearson)". Empty if there is no name in the device's language. */
export function getCityName(
  airportCode: string,
  airports: readonly Airport[],
  isFullName = false,
): string {
  const names = findAirport(airports, airportCode)?.airportNames;
  const name = names?.find(({ lang }) => lang === getLocale().languageCode)?.name ?? '';
  return isFullName ? name : name.replace(/,.*/s, '');
}

const findAirport = (airports: readonly Airport[], code: string) =>
  airports.find(({ iataCode }) => iataCode === code);

const AIRPORTS_WITH_DARK_PICTURE: readonly string[] = [AirportCode.LAS];

/** Whether the picture of a destination is dark, so that the text over it has to be light. */
export function getAirportMode(airportCode: string | undefined): 'dark' | 'light' {
  return AIRPORTS_WITH_DARK_PICTURE.includes(airportCode ?? '') ? 'dark' : 'light';
}
