/*
 * Turns a booking into localized texts for the passenger details, with one section per direction
 * for each passenger. The segments of a direction are gathered first and paired with the
 * passenger's own entry in them, and the seat, bag and service texts are then made from these
 * pairs. For a flight that Brevan does not operate, the seat is given as unavailable rather than
 * as not selected, since the booking can't tell.
 */
import { localize } from '@/localization';
import {
  getConnectedJourneys,
  getDesignatorFromSegments,
  getPassengerListItem,
  isPassiveJourney,
} from '@/model/bookings';
import { ALL_BAG_SSR_CODES } from '@/model/codes';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { SeatProperties } from '@/model/enumerations';
import { isOperatedByBrevan } from '@/model/flights';
import type {
  Booking,
  BookingDesignator,
  BookingSegment,
  BookingSegmentPassengerSegment,
  PassengerSeat,
} from '@/model/records';
import { arrayMax } from '@/model/utilities';

/** A passenger's seats, bags and services in one direction of a booking. */
export interface PassengerJourney {
  title: string;
  seats: StationsLine[];
  /**
   * Covers the whole direction, for example YOW to LHR for the flights YOW-YYZ and YYZ-LHR,
   * whereas `seats` has separate lines for them.
   */
  checkedBags: StationsLine;
  /** Empty if there are none. */
  specialServices: string;
}

/**
 * The stations are empty strings if no designator is known.
 */
export interface StationsLine {
  departureStation: string;
  arrivalStation: string;
  text: string;
}

/**
 * A segment together with what this one passenger holds on it.
 */
interface PassengerFlight {
  segment: BookingSegment;
  holdings: BookingSegmentPassengerSegment;
}

/** The details of all passengers. If a travel agency has sold the booking, their bags are unknown. */
export const getPassengerDetails = (booking: Booking, isAgencyBooking: boolean) =>
  booking.passengers.map((passenger, index) => ({
    ...getPassengerListItem(passenger, index),
    quiloraNumber: passenger.customerNumber,
    journeys: getPassengerJourneys(booking, passenger.passengerKey, isAgencyBooking),
  }));

function getPassengerJourneys(
  { journeys }: Booking,
  passengerKey: string | undefined,
  isAgencyBooking: boolean,
): PassengerJourney[] {
  // Passive journeys get no section of their own. The full `journeys` list must still go to
  // `getConnectedJourneys` below, or the partner flights that belong to a direction would be lost.
  const ownJourneys = journeys.filter(journey => !isPassiveJourney(journey));
  return ownJourneys.map((journey, index) => {
    const segments = getConnectedJourneys(journeys, journey.journeyKey ?? '').flatMap(
      it => it.segments,
    );
    // The stations of all gathered segments come first, because the journey's own designator may
    // end before a partner's connecting flight.
    const designator = getDesignatorFromSegments(segments) ?? journey.designator;
    // Returning an empty array makes `flatMap` drop a segment in which the passenger has no entry.
    const flights = segments.flatMap(segment => {
      const holdings = segment.passengerSegment.find(it => it.passengerKey === passengerKey);
      return holdings ? { segment, holdings } : [];
    });
    // The first own journey is the departure, and any later one is titled as a return.
    return {
      title: getTitle(index === 0, designator?.departure),
      seats: flights.flatMap(getSeatLines),
      checkedBags: makeLine(designator, formatBagCount(flights, isAgencyBooking)),
      specialServices: listSpecialServices(flights),
    };
  });
}

function getTitle(isDeparture: boolean, departure: string | undefined): string {
  const date = departure
    ? getFormattedDate(convertLocalToUtc(departure), DateFormatVariant.WeeklyLongDate)
    : '';
  const title = isDeparture
    ? localize('passengerDetails.page.depart.label', { date })
    : localize('passengerDetails.page.return.label', { date });
  // Without a date the label would end in a dangling separator, so "Depart | " is cut to "Depart".
  return date ? title : title.replace(' | ', '');
}

const makeLine = (designator: BookingDesignator | undefined, text: string): StationsLine => ({
  departureStation: designator?.origin ?? '',
  arrivalStation: designator?.destination ?? '',
  text,
});

/** One line for each leg, or a single one for a partner's flight. A leg without a seat of its own shows the first listed seat. */
function getSeatLines({ segment, holdings: { seats } }: PassengerFlight): StationsLine[] {
  if (!isOperatedByBrevan(segment)) {
    return [makeLine(segment.designator, localize('passengerDetails.page.unavailable.label'))];
  }
  // A segment without legs stands in as its own single part. Legs and segments both have a
  // `designator`, which is all that the loop needs.
  const parts = segment.legs.length > 0 ? segment.legs : [segment];
  return parts.map(({ designator }) => {
    // For the legs YYZ-YUL and YUL-YHZ with one seat 12B listed from YYZ, the second leg finds no
    // match for YUL and shows 12B as well.
    const seat = seats.find(it => it.departureStation === designator?.origin) ?? seats[0];
    return makeLine(designator, formatSeat(seat));
  });
}

function formatSeat(seat: PassengerSeat | undefined): string {
  // Covers both a missing seat and a seat entry without a unit designator.
  if (!seat?.unitDesignator) return localize('passengerDetails.page.seats.noSeat.label');
  const { propertyList } = seat.seatInformation;
  const has = (property: SeatProperties) => propertyList[property] === SeatProperties.True;
  const values = { seat: seat.unitDesignator };
  // The aisle is tested first, so it wins if both properties are set. A seat with neither shows
  // its bare designator, such as "12B".
  if (has(SeatProperties.Aisle)) return localize('passengerDetails.page.seats.aisle.label', values);
  if (has(SeatProperties.Window)) {
    return localize('passengerDetails.page.seats.window.label', values);
  }
  return seat.unitDesignator;
}

function formatBagCount(flights: readonly PassengerFlight[], isAgencyBooking: boolean): string {
  const unknown = localize('passengerDetails.page.unavailable.label');
  // Must come before the count, so that an agency booking shows no number even if it lists a bag
  // such as "1BAG".
  if (isAgencyBooking) return unknown;
  // Of a passenger's two bags, the booking may list only the second one, "2BAG". So the highest number is the number of bags.
  const lastSsrs = flights.at(-1)?.holdings.ssrs ?? [];
  // Only the last flight is counted. The first characters of "1BAG" and "2BAG" give 2, while codes
  // that start with a letter, such as "LANG", don't count as bags.
  const count = arrayMax(lastSsrs.map(({ ssrCode = '' }) => ssrCode.charAt(0)));
  if (count > 0) return String(count);
  // Reached only if no bag was found. One flight by another carrier is enough to make the absence
  // of bags uncertain, so "No checked bags" needs all flights to be operated by Brevan.
  return flights.every(({ segment }) => isOperatedByBrevan(segment))
    ? localize('passengerDetails.page.checkedBags.noCheckedBags.label')
    : unknown;
}

/** Leaves out the bags, because they have a line of their own. */
function listSpecialServices(flights: readonly PassengerFlight[]): string {
  return flights
    .flatMap(({ holdings }) => holdings.ssrs)
    .flatMap(({ ssrCode }) => ssrCode ?? [])
    .filter(code => !ALL_BAG_SSR_CODES.includes(code.toUpperCase()))
    .map((code, index) => {
      // The empty default makes an unknown code recognizable, and the code itself is then shown,
      // as with "EXST".
      const name = localize(`passengerDetails.seats.ssrs.${code}`, { defaultValue: '' });
      if (!name) return code;
      // The list reads as one sentence, so only its first name keeps the capital letter. The index
      // counts after the bags are filtered out, so a leading bag code doesn't take that place.
      return index === 0 ? name : name.charAt(0).toLowerCase() + name.slice(1);
    })
    .join(', ');
}
