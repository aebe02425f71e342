/*
 * Seats and services of the booking in the session are changed here, and a payment fee is
 * calculated. The seat resolvers first let `getUnit` turn a unit key into a segment and a seat
 * designator, then check the request against the booking, and only then sell or release the seat.
 * The schema part at the end declares the inputs and results, including fields that the resolvers
 * neither read nor fill.
 */
import { getPassengerSegment, requireFound } from '../../../airline/find';
import { paymentFee } from '../../../airline/payments';
import { sellSeat } from '../../../airline/seating';
import { getUnit, releaseSeat } from '../../../airline/seats';
import { bookingInState } from '../../../airline/session';
import { removeSsr } from '../../../airline/ssrs';
import { InvalidRequest } from '../../../refusals';
import type { Context } from './context';

interface PassengerUnit {
  passengerKey: string;
  unitKey: string;
}

/**
 * The schema also accepts `seatAssignmentMode`, which has no influence on the sale.
 */
interface SeatRequest {
  journeyKey?: string;
  collectedCurrencyCode?: string;
  waiveFee?: boolean;
}

/** Changes seats and services in the session's booking. A commit saves the changes. `paymentFeeManual` only returns a fee. */
export const changeResolvers = {
  seatAddv2(
    { passengerKey, unitKey, request }: PassengerUnit & { request?: SeatRequest },
    { world, session }: Context,
  ) {
    const booking = bookingInState(session);
    const { segment, designator } = getUnit(booking, unitKey);
    // `includes` compares by identity, so this relies on `getUnit` returning the segment object of
    // this same booking.
    const journey = booking.journeys.find(({ segments }) => segments.includes(segment));
    // What the client leaves out defaults to the booking's own values, so the checks below can
    // only fail on a value that was sent explicitly.
    const { journeyKey = journey?.journeyKey, collectedCurrencyCode = booking.currencyCode } =
      request ?? {};
    if (journeyKey !== journey?.journeyKey) {
      throw new InvalidRequest(400, `The seat ${unitKey} is not on the journey ${journeyKey}.`);
    }
    if (collectedCurrencyCode !== booking.currencyCode) {
      throw new InvalidRequest(400, `The booking is paid in ${booking.currencyCode}.`);
    }
    // Comes after both checks, so a refused request leaves the booking untouched.
    sellSeat(world, session, segment, passengerKey, designator, { waiveFee: request?.waiveFee });
    return { passengerKey, unitKey };
  },

  seatDelete({ passengerKey, unitKey }: PassengerUnit, { session }: Context) {
    const booking = bookingInState(session);
    const { segment, designator } = getUnit(booking, unitKey);
    const { seat } = getPassengerSegment(segment, passengerKey);
    // The passenger must hold exactly this seat. With 12A assigned, a request to delete 12B
    // compares as false, which becomes `undefined` and is refused as a missing seat.
    requireFound(seat?.designator === designator || undefined, 'Seat');
    releaseSeat(booking, segment, passengerKey);
    return true;
  },

  ssrsDelete({ ssrKey }: { ssrKey: string }, { session }: Context) {
    removeSsr(bookingInState(session), ssrKey);
    return true;
  },

  paymentFeeManual({ request, feeCode }: { request: { amount: number }; feeCode: string }) {
    // Needs no booking in the session. The amount alone decides, not the currency.
    return { feeAmount: paymentFee(feeCode, request.amount), passengerFees: [] };
  },
};

export const CHANGE_TYPES = /* GraphQL */ `
  input Input_AddSeatRequest {
    journeyKey: String
    collectedCurrencyCode: String
    seatAssignmentMode: SeatAssignmentMode
    waiveFee: Boolean
  }

  enum SeatAssignmentMode {
    AutoDetermine
    PreSeatAssignment
    WebCheckIn
  }

  type SeatAdded {
    passengerKey: String
    unitKey: String
  }

  input Input_PaymentFeeRequest {
    amount: Decimal!
    currencyCode: String!
  }

  type PaymentFee {
    feeAmount: Decimal
    passengerFees: [ManualFee!]
  }

  type ManualFee {
    type: FeeType
    passengerFeeKey: String
    ssrNumber: Int
    paymentNumber: Int
    ssrCode: String
    serviceCharges: [ManualCharge!]
  }

  type ManualCharge {
    type: ChargeType
    collectType: String
    code: String
    detail: String
    amount: Decimal
    currencyCode: String
    foreignAmount: Decimal
    foreignCurrencyCode: String
    ticketCode: String
  }
`;
