import type {
  Booking,
  BookingBreakdown,
  BookingPassenger,
  BookingSegment,
  PassengerFee,
  PassengerInfant,
} from '@/model/records';
import { isNullOrUndefinedOrEmptyObject } from '@/model/utilities';

import { ADDRESS_FIELDS } from './address';
import { pick } from './answers';

/**
 * The query that refreshes a booking selects only a part of it. What it selects replaces the stored value, even by
 * nothing; the rest stays as it was stored, except for what soon stops being true: the points and the authorized
 * amount that are due, and whether a fee is being confirmed.
 */
export function mergeRefreshedBooking(stored: Booking, refreshed: Booking): Booking {
  return {
    ...refreshed,
    ...pick(stored, 'bookingKey', 'info', 'payments', 'locators'),
    breakdown: refreshed.breakdown && {
      ...refreshed.breakdown,
      journeys: keepJourneyPoints(stored.breakdown, refreshed),
    },
    contacts: complete(
      refreshed.contacts,
      stored.contacts,
      ['contactTypeCode', 'emailAddress'],
      contact => pick(contact, 'customerNumber'),
    ),
    passengers: complete(
      refreshed.passengers,
      stored.passengers,
      ['passengerKey'],
      completePassenger,
    ),
    journeys: complete(refreshed.journeys, stored.journeys, ['journeyKey'], (known, journey) => ({
      ...pick(known, 'flightType', 'stops'),
      segments: complete(journey.segments, known.segments, ['segmentKey'], completeSegment),
    })),
  };
}

/** Adds to each item what is known of the stored item that agrees with it in the given fields. */
function complete<Item extends object>(
  items: readonly Item[],
  stored: readonly Item[],
  fields: readonly (keyof Item)[],
  getKnown: (stored: Item, item: Item) => Partial<Item>,
): Item[] {
  return items.map(item => {
    const hasKey = fields.some(field => item[field] !== undefined);
    const known = stored.find(other => fields.every(field => other[field] === item[field]));
    return hasKey && known ? { ...item, ...getKnown(known, item) } : item;
  });
}

function keepJourneyPoints(
  stored: BookingBreakdown | undefined,
  { journeys }: Booking,
): BookingBreakdown['journeys'] {
  const points = Object.entries(stored?.journeys ?? {});
  return Object.fromEntries(
    points.filter(([key]) => journeys.some(({ journeyKey }) => journeyKey === key)),
  );
}

function completePassenger(
  stored: BookingPassenger,
  passenger: BookingPassenger,
): Partial<BookingPassenger> {
  return {
    infant: completeInfant(stored.infant, passenger.infant),
    fees: complete(passenger.fees, stored.fees, ['passengerFeeKey'], completeFee),
    addresses: complete(passenger.addresses, stored.addresses, ADDRESS_FIELDS, address =>
      pick(address, 'passengerAddressKey', 'phone'),
    ),
  };
}

function completeFee(stored: PassengerFee, fee: PassengerFee): Partial<PassengerFee> {
  return {
    ...pick(stored, 'detail', 'ssrCode'),
    serviceCharges: complete(
      fee.serviceCharges,
      stored.serviceCharges,
      ['type', 'code', 'detail', 'amount', 'currencyCode'],
      charge => pick(charge, 'foreignAmount', 'foreignCurrencyCode', 'ticketCode'),
    ),
  };
}

function completeInfant(
  stored: PassengerInfant | undefined,
  infant: PassengerInfant | undefined,
): PassengerInfant | undefined {
  if (!infant || isNullOrUndefinedOrEmptyObject(infant)) return infant;
  const fees = stored?.fees ?? [];
  return { ...infant, fees: fees.map(fee => ({ ...fee, isConfirming: undefined })) };
}

function completeSegment(stored: BookingSegment, segment: BookingSegment): Partial<BookingSegment> {
  const hasSamePartner =
    stored.externalIdentifier?.carrierCode === segment.externalIdentifier?.carrierCode;
  return {
    externalIdentifier: hasSamePartner ? stored.externalIdentifier : segment.externalIdentifier,
    legs: complete(segment.legs, stored.legs, ['legKey'], leg =>
      pick(leg, 'operationsInfo', 'flightReference'),
    ),
    fares: complete(segment.fares, stored.fares, ['productClass'], fare =>
      pick(fare, 'fareBasisCode', 'passengerFares'),
    ),
    passengerSegment: complete(
      segment.passengerSegment,
      stored.passengerSegment,
      ['passengerKey'],
      (known, passenger) => ({
        ...pick(known, 'hasInfant', 'bundleCode'),
        ssrs: complete(passenger.ssrs, known.ssrs, ['ssrKey'], ssr => pick(ssr, 'isConfirmed')),
        seats: complete(passenger.seats, known.seats, ['unitKey'], seat =>
          pick(seat, 'seatInformation'),
        ),
      }),
    ),
  };
}
