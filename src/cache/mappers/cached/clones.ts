import type { BoardingPasses, Booking, ServiceCharge } from '@/model/records';

/** Copies to change: records from the store are shared by all who read them. */
export const cloneBooking = (booking: Booking): Booking => structuredClone(booking);

export const cloneBoardingPasses = (passes: BoardingPasses): BoardingPasses =>
  structuredClone(passes);

export const cloneServiceCharge = (charge: ServiceCharge): ServiceCharge => ({ ...charge });
