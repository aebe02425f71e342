/*
 * Builds seat maps, bookings and seat selections from a short list of travellers.
 * makeSeatSelection passes the same list through makeSeatedBooking three times, for the current,
 * the saved and the settled booking, and a callback picks each traveller's seat and amount for
 * that booking. It then adds one seat map and has getPassengerSeatsFromBooking work out the
 * records from all four. Passenger keys come from positions in the list, so bookings, fees and
 * seat map agree only while they are made from the same list in the same order.
 */
import {
  ChargeType,
  EquipmentType,
  SeatAvailability,
  UnitType,
} from '../../src/model/enumerations';
import type { Booking, SeatCharge, SeatMap, SeatMapUnit } from '../../src/model/records';
import { getPassengerSeatsFromBooking, type SeatSelection } from '../../src/model/seats';
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from './bookings';

/**
 * The parts are spread last, so they replace any default, even with an explicit undefined. The key
 * follows the designator: `{ designator: '3A' }` also gets the unitKey "3A", unless the parts
 * bring their own. Units without x and y all lie at 0, 0.
 */
export function makeSeatMapUnit(parts: Partial<SeatMapUnit> = {}): SeatMapUnit {
  return {
    assignable: true,
    type: UnitType.NormalSeat,
    availability: SeatAvailability.Open,
    unitKey: parts.designator,
    group: 1,
    width: 2,
    height: 2,
    x: 0,
    y: 0,
    properties: [],
    ...parts,
  };
}

export const EXIT_ROW = [{ code: 'EXITROW', value: 'True' }];

/**
 * One entry describes a passenger in all three bookings: `seat` and `bought` go into the current
 * one, `savedSeat`, `paid` and `due` into the saved ones. Nothing is carried over between them, so
 * a seat that was kept has to be given as both `seat` and `savedSeat`.
 */
export interface SeatTraveller {
  typeCode?: string;
  hasInfant?: boolean;
  ssrs?: readonly string[];
  seat?: string;
  /** The price of a seat that was chosen since the booking was saved. Undefined if the airline has assigned the seat. */
  bought?: number;
  savedSeat?: string;
  /**
   * The fee in the settled booking. Undefined leaves the fee out, whereas 0 makes a fee of 0.
   */
  paid?: number;
  /** What is still due for the saved seat, because a card was declined. */
  due?: number;
}

interface SeatedFlight {
  /** The passengers on the flight. Their keys are "P-1", "P-2" and so on. */
  travellers: readonly SeatTraveller[];
  /** The passengers for whom seats are chosen. By default, all. */
  passengerKeys?: readonly string[];
  units?: readonly SeatMapUnit[];
  /** The charges for a seat, by seat group. */
  prices?: Readonly<Record<number, readonly SeatCharge[]>>;
  /** Whether the flight is new since the booking was saved, as after a flight change. */
  isNewFlight?: boolean;
}

/** Makes a selection of seats in the smaller aircraft. The flight's key is "F", and a seat's key is its designator. */
export function makeSeatSelection(flight: SeatedFlight): SeatSelection {
  const keys = flight.travellers.map((_traveller, index) => `P-${index + 1}`);
  const { units = [], prices = {}, passengerKeys = keys, isNewFlight = false } = flight;
  const booking = makeSeatedBooking(flight.travellers, 'F', ({ seat, bought }) => ({
    seat,
    amount: bought,
    isConfirming: true,
  }));
  // For a new flight the saved bookings get the key "earlier F", so none of their segments or fees
  // refers to flight "F". Their fees are confirmed, while those of the current booking are still
  // confirming.
  const makeSavedBooking = (getAmount: (traveller: SeatTraveller) => number | undefined) =>
    makeSeatedBooking(flight.travellers, isNewFlight ? 'earlier F' : 'F', traveller => ({
      seat: traveller.savedSeat,
      amount: getAmount(traveller),
      isConfirming: false,
    }));
  const settledBooking = makeSavedBooking(({ paid }) => paid);
  // The saved booking includes what is still due, the settled one does not. With `paid: 20, due:
  // 15` the fees are 35 and 20; with `due: 15` alone they are 15 and none.
  const savedBooking = makeSavedBooking(({ paid, due }) => (due ? due + (paid ?? 0) : paid));
  // The seat map has fees for all travellers, even if seats are chosen only for those in
  // `passengerKeys`.
  const seatMaps = [makeSeatMap({ compartments: [units], prices, passengerKeys: keys })];
  const read = { booking, savedBooking, settledBooking, seatMaps };
  return {
    ...read,
    records: getPassengerSeatsFromBooking({ ...read, passengerKeys }),
    segmentKey: 'F',
    passengerKey: passengerKeys[0] ?? '',
  };
}

interface Cabin {
  compartments: readonly (readonly SeatMapUnit[])[];
  prices?: SeatedFlight['prices'];
  passengerKeys?: readonly string[];
  equipmentType?: EquipmentType;
}

/**
 * Each passenger key gets the same price groups. Without keys the map has no fees at all, even if
 * prices are given.
 */
export function makeSeatMap({
  compartments,
  prices = {},
  passengerKeys = [],
  equipmentType = EquipmentType.EQUIPMENT_DH4,
}: Cabin): SeatMap {
  // Object keys are strings, so the group is turned back into a number to match the numeric
  // `group` of a unit.
  const groups = Object.entries(prices).map(([group, serviceCharges]) => ({
    group: Number(group),
    fees: [{ code: 'SET', serviceCharges: [...serviceCharges] }],
  }));
  return {
    seatMap: {
      departureStation: 'YTZ',
      arrivalStation: 'YUL',
      equipmentType,
      decks: [
        {
          number: 1,
          compartments: compartments.map((units, index) => ({
            availableUnits: 0,
            length: 0,
            width: 0,
            sequence: index + 1,
            units: [...units],
          })),
        },
      ],
    },
    fees: passengerKeys.map(passengerKey => ({ passengerKey, groups })),
  };
}

interface PassengerSeat {
  seat?: string;
  amount?: number;
  isConfirming: boolean;
}

/**
 * The flight key serves as journey key, segment key and flight reference alike, which ties each
 * seat fee to the one segment of the booking.
 */
function makeSeatedBooking(
  travellers: readonly SeatTraveller[],
  flightKey: string,
  getSeat: (traveller: SeatTraveller) => PassengerSeat,
): Booking {
  // What `getSeat` returns is spread after the traveller and wins, even when undefined. In a saved
  // booking `seat` is therefore the saved seat, and a traveller without one has no seat there,
  // whatever their current `seat` is.
  const people = travellers.map((traveller, index) => ({
    ...traveller,
    ...getSeat(traveller),
    passengerKey: `P-${index + 1}`,
  }));
  return makeBooking({
    currencyCode: 'CAD',
    passengers: people.map(({ passengerKey, typeCode, amount, isConfirming }) =>
      makePassenger({
        passengerKey,
        passengerTypeCode: typeCode,
        name: { first: passengerKey, last: 'Reed' },
        fees:
          amount === undefined
            ? []
            : [
                makePassengerFee({
                  code: 'SET',
                  passengerFeeKey: `fee of ${passengerKey}`,
                  flightReference: flightKey,
                  isConfirming,
                  isConfirmed: !isConfirming,
                  serviceCharges: [{ type: ChargeType.ServiceCharge, amount }],
                }),
              ],
      }),
    ),
    journeys: [
      makeJourney({
        journeyKey: flightKey,
        segments: [
          makeSegment({
            segmentKey: flightKey,
            flightReference: flightKey,
            designator: { origin: 'YTZ', destination: 'YUL', departure: '2030-05-02T08:00:00' },
            passengerSegment: people.map(({ passengerKey, seat, hasInfant = false, ssrs = [] }) =>
              makePassengerSegment({
                passengerKey,
                hasInfant,
                ssrs: ssrs.map(ssrCode => ({ ssrCode })),
                seats: seat
                  ? [
                      {
                        unitKey: seat,
                        unitDesignator: seat,
                        isPending: false,
                        seatInformation: { propertyList: {} },
                      },
                    ]
                  : [],
              }),
            ),
          }),
        ],
      }),
    ],
  });
}
