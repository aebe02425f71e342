import { SEAT_FEE_CODES } from '../codes/fees';
import type { Booking } from '../records/booking';
import type { BookingPassenger, PassengerFee } from '../records/bookingPassenger';
import { getServiceChargesDelta } from './chargeDifference';

/** A copy of the booking in which a new seat costs only the difference to the paid seat that it replaces. */
export function addSeatFeesToBooking(workingBooking: Booking, committedSnapshot: Booking): Booking {
  const passengers = workingBooking.passengers.map(passenger => {
    const committed = committedSnapshot.passengers.find(
      ({ passengerKey }) => passengerKey === passenger.passengerKey,
    );
    return committed ? withSeatDifferences(passenger, committed) : passenger;
  });
  return { ...workingBooking, passengers };
}

function withSeatDifferences(
  passenger: BookingPassenger,
  committed: BookingPassenger,
): BookingPassenger {
  if (!passenger.fees.some(isNewSeat)) return passenger;
  // Leaves out flights from which the airline has already removed the paid seat. There, the new seat is compared with the paid one
  // later, like any other fee.
  const paidSeatFlights = passenger.fees.filter(isPaidSeat).map(fee => fee.flightReference);
  const paidSeats = new Map(
    committed.fees
      .filter(fee => isPaidSeat(fee) && paidSeatFlights.includes(fee.flightReference))
      .map(fee => [fee.flightReference, fee]),
  );
  const fees = passenger.fees.map(fee => {
    const paidSeat = isNewSeat(fee) && paidSeats.get(fee.flightReference);
    if (!paidSeat) return fee;
    paidSeats.delete(fee.flightReference); // deduct it from one new seat only
    return {
      ...fee,
      serviceCharges: [...getServiceChargesDelta(fee.serviceCharges, paidSeat.serviceCharges)],
    };
  });
  return { ...passenger, fees };
}

export const isSeatFee = ({ code = '' }: PassengerFee) => SEAT_FEE_CODES.includes(code);
const isNewSeat = (fee: PassengerFee) => isSeatFee(fee) && fee.isConfirming === true;
const isPaidSeat = (fee: PassengerFee) => isSeatFee(fee) && fee.isConfirmed === true;
