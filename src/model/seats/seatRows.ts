import { SEAT_RESTRICTED_SSRS } from '../codes/ssrs';
import { SeatAvailability, UnitType } from '../enumerations/seats';
import type { SeatMapUnit } from '../records/seatMap';
import type { SeatRow, SeatRowUnit } from '../records/seatSelection';
import { arraySum, groupBy } from '../utilities/lists';
import { getPrice } from './seatFees';
import { isSeatRestricted } from './seatNotices';
import { listOfferedSeats } from './seatOffer';
import {
  findSsrCodes,
  getCurrentPassenger,
  getCurrentPassengers,
  getCurrentSegment,
  type SeatSelection,
} from './seatSelection';
import { findSeatMap, getSeatFareType, isE195Aircraft, isSeat, isWindowSeat } from './seatUnits';

/** The cabin of the current flight from front to back, with prices and availability for the current passenger. */
export function convertSeatMapToSeatRows(selection: SeatSelection): SeatRow[] {
  const seatMap = findSeatMap(selection.seatMaps, getCurrentSegment(selection));
  const isE195 = isE195Aircraft(seatMap);
  const toSeatRowUnit = createSeatRowUnitMapper(selection);
  return (seatMap?.seatMap.decks ?? []).flatMap(({ compartments }) =>
    compartments.flatMap(({ units }, index) => {
      const drawn = units.flatMap(unit => {
        const line = findLine(unit, { isE195, isFirstCompartment: index === 0 });
        return line === undefined ? [] : { unit, line };
      });
      return [...groupBy(drawn, ({ line }) => String(line)).values()]
        .sort(([first], [second]) => (first?.line ?? 0) - (second?.line ?? 0))
        .map(line => ({ units: arrangeRow(line.map(({ unit }) => toSeatRowUnit(unit))) }));
    }),
  );
}

export const isAnySeatOpen = (rows: readonly SeatRow[]): boolean =>
  rows.some(({ units }) =>
    units.some(unit => unit.isAvailable && unit.availability === SeatAvailability.Open),
  );

interface Place {
  isE195: boolean;
  isFirstCompartment: boolean;
}

/** The line in which the unit is drawn, as a `y` of the seat map. Undefined if the unit is not drawn. */
function findLine(unit: SeatMapUnit, { isE195, isFirstCompartment }: Place): number | undefined {
  const isAtFrontOfE195 = isE195 && isFirstCompartment;
  const { type, y } = unit;
  switch (type) {
    case UnitType.NormalSeat:
    case UnitType.LargeSeat:
    case UnitType.Lavatory:
    case UnitType.LavatoryWithHandicappedFacilities:
      return y;
    case UnitType.LabelRuler:
      // Every compartment repeats the seat letters. They are only drawn once.
      return isFirstCompartment || isRowNumber(unit) ? y : undefined;
    // At the front of an E195, exits and closets on one side are a little further back. Draw both sides in one line.
    case UnitType.Exit:
      return isAtFrontOfE195 && y === 3 ? 2 : y;
    case UnitType.GenericUnitResizableArea:
    case UnitType.Closet:
    case UnitType.Galley:
      if (!isE195) return undefined;
      return isAtFrontOfE195 && y === 5 ? 4 : y;
    default:
      return undefined;
  }
}

const isRowNumber = ({ type, text }: SeatMapUnit) =>
  type === UnitType.LabelRuler && !!text?.trim() && !Number.isNaN(Number(text));

function createSeatRowUnitMapper(selection: SeatSelection): (unit: SeatMapUnit) => SeatRowUnit {
  const segment = getCurrentSegment(selection);
  const seatMap = findSeatMap(selection.seatMaps, segment);
  const isE195 = isE195Aircraft(seatMap);
  const passengers = getCurrentPassengers(selection);
  const currentPassenger = getCurrentPassenger(selection);
  const offered = new Set(listOfferedSeats(selection));
  const wasSSRAssigned = isSeatRestricted(selection);
  const assignedSeats = (segment?.passengerSegment ?? [])
    .filter(
      ({ passengerKey = '' }) =>
        findSsrCodes(segment, passengerKey, SEAT_RESTRICTED_SSRS).length > 0,
    )
    .flatMap(({ seats }) => seats[0]?.unitDesignator ?? []);

  return unit => {
    const fitting: SeatRowUnit = {
      ...unit,
      column: getColumn(unit),
      width: WIDE_UNITS.includes(unit.type) ? 4 : 2,
    };
    if (!isSeat(unit)) return fitting;
    const holder = passengers.find(
      ({ selectedUnitKey }) => selectedUnitKey && selectedUnitKey === unit.unitKey,
    );
    return {
      ...fitting,
      isAvailable: offered.has(unit),
      isWindowSeat: isWindowSeat(unit),
      isSSRAssigned: assignedSeats.includes(unit.designator ?? ''),
      wasSSRAssigned,
      passengerFirstName: holder?.firstName,
      passengerLastName: holder?.lastName,
      seatFareType: getSeatFareType(unit.group, isE195),
      price: seatMap && currentPassenger && Math.round(getPrice(unit, seatMap, currentPassenger)),
    };
  };
}

const WIDE_UNITS: readonly number[] = [
  UnitType.Exit,
  UnitType.GenericUnitResizableArea,
  UnitType.Closet,
  UnitType.Galley,
];

const AISLE = 2;
/** The column for each `x` of the seat map. */
const COLUMNS = [0, 0, 1, 1, AISLE, AISLE, AISLE, 3, 3, 4, 4, 4];

const getColumn = (unit: SeatMapUnit) => (isRowNumber(unit) ? AISLE : (COLUMNS[unit.x] ?? 0));

const ROW_WIDTH = 10;

/** Sorts the units from left to right. If they do not fill the row, the rest is free space in the aisle. */
function arrangeRow(units: readonly SeatRowUnit[]): SeatRowUnit[] {
  const free = ROW_WIDTH - arraySum(units, ({ width }) => width);
  const filler: SeatRowUnit = { column: AISLE, group: 0, width: free };
  return [...units, ...(free > 0 ? [filler] : [])].sort(
    (first, second) => first.column - second.column || (first.x ?? 0) - (second.x ?? 0),
  );
}
