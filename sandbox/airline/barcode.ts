import type { Name, PassengerSegment } from './booking';
import type { Flight } from './schedule';
import { DAY } from './time';

interface FlightToBoard {
  flight: Flight;
  holder: PassengerSegment;
}

/** The text of a boarding pass's barcode, in the format that all airlines use: fields of fixed width, a block for each flight. */
export function buildBarcode(
  recordLocator: string,
  name: Name,
  flights: readonly FlightToBoard[],
  { isLapInfant = false } = {},
): string {
  const blocks = flights.map(({ flight, holder }) =>
    [
      recordLocator.padEnd(7),
      flight.origin,
      flight.destination,
      flight.carrierCode.padEnd(3),
      flight.number.padStart(4, '0').padEnd(5),
      getDayOfYear(flight.departure),
      'Y',
      isLapInfant ? 'INF ' : (holder.seat?.designator ?? '').padStart(4, '0'),
      String(holder.boardingSequence).padStart(4, '0').padEnd(5),
      '1',
      '00',
    ].join(''),
  );
  const holderName = `${toCapitals(name.last)}/${toCapitals(name.first)}`.slice(0, 20).padEnd(20);
  return `M${flights.length}${holderName}E${blocks.join('')}`;
}

function getDayOfYear(departure: string): string {
  const lastDayOfLastYear = Date.UTC(Number(departure.slice(0, 4)), 0, 0);
  const days = (Date.parse(departure.slice(0, 10)) - lastDayOfLastYear) / DAY;
  return String(days).padStart(3, '0');
}

function toCapitals(name: string): string {
  return name
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toUpperCase();
}
