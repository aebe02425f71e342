import { brevanCarrierCode } from '@/model/flights';

export const FLIGHT_NUMBER_PREFIX = brevanCarrierCode;

/** One digit more than a flight number can have, so that an extra digit leads to an error message instead of being ignored. */
export const MAX_FLIGHT_NUMBER_LENGTH = 5;

const MIN_FLIGHT_NUMBER_LENGTH = 3;

/** Also true for a number that is not complete yet. */
export const isValidFlightNumber = (digits: string) => digits.length < MAX_FLIGHT_NUMBER_LENGTH;

export const isCompleteFlightNumber = (digits: string) =>
  isValidFlightNumber(digits) && digits.length >= MIN_FLIGHT_NUMBER_LENGTH;
