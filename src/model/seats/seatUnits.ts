import { EquipmentType } from '../enumerations/airports';
import { SeatAvailability, SeatFareType, UnitType } from '../enumerations/seats';
import type { BookingSegment } from '../records/bookingJourney';
import type { SeatMap, SeatMapUnit } from '../records/seatMap';

export function findSeatMap(
  seatMaps: readonly SeatMap[],
  segment: BookingSegment | undefined,
): SeatMap | undefined {
  const { origin, destination } = segment?.designator ?? {};
  if (!origin || !destination) return undefined;
  return seatMaps.find(
    ({ seatMap }) => seatMap.departureStation === origin && seatMap.arrivalStation === destination,
  );
}

export const isE195Aircraft = (seatMap: SeatMap | undefined): boolean =>
  seatMap?.seatMap.equipmentType === EquipmentType.EQUIPMENT_295;

export const listSeats = (seatMap: SeatMap | undefined): SeatMapUnit[] =>
  (seatMap?.seatMap.decks ?? [])
    .flatMap(({ compartments }) => compartments)
    .flatMap(({ units }) => units)
    .filter(isSeat);

export const isSeat = ({ type }: SeatMapUnit): boolean =>
  type === UnitType.NormalSeat || type === UnitType.LargeSeat;

/** The seats that passengers can choose. These include the booking's own seats, because its passengers may exchange them. */
const AVAILABLE: readonly (number | undefined)[] = [
  SeatAvailability.Open,
  SeatAvailability.HeldForThisSession,
  SeatAvailability.ReservedForPnr,
];

const BLOCKING_PROPERTIES = ['RESTRICT', 'BLOCKED', 'FABLOCKED'];

export const isAvailable = (unit: SeatMapUnit): boolean =>
  !!unit.unitKey &&
  AVAILABLE.includes(unit.availability) &&
  !hasProperty(unit, BLOCKING_PROPERTIES);

export const isExitRowSeat = (unit: SeatMapUnit): boolean => hasProperty(unit, ['EXITROW']);

export const isWindowSeat = (unit: SeatMapUnit): boolean => hasProperty(unit, ['WINDOW']);

/** In a seat map, a seat has a property if its value is "True". In a booking, the value is "TRUE". */
const hasProperty = ({ properties }: SeatMapUnit, codes: readonly string[]) =>
  properties.some(({ code = '', value }) => codes.includes(code) && value === 'True');

const { Classic, Amplo, Reserve } = SeatFareType;
const SEAT_FARE_TYPES: Readonly<Record<number, SeatFareType>> = {
  1: Classic,
  2: Classic,
  3: Reserve,
};
const E195_SEAT_FARE_TYPES: Readonly<Record<number, SeatFareType>> = {
  1: Classic,
  2: Amplo,
  3: Reserve,
};

export const getSeatFareType = (group: number, isE195: boolean): SeatFareType | undefined =>
  (isE195 ? E195_SEAT_FARE_TYPES : SEAT_FARE_TYPES)[group];
