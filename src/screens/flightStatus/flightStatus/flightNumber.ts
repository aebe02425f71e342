import { brevanCarrierCode } from '@/model/flights';

export const FLIGHT_NUMBER_PREFIX = brevanCarrierCode;

/** One more than a flight number has, so that whoever types too much sees that it is too much. */
export const MAX_FLIGHT_NUMBER_LENGTH = 5;

const MIN_FLIGHT_NUMBER_LENGTH = 3;

/** Also while it is being typed. */
export const isValidFlightNumber = (digits: string) => digits.length < MAX_FLIGHT_NUMBER_LENGTH;

export const isCompleteFlightNumber = (digits: string) =>
  isValidFlightNumber(digits) && digits.length >= MIN_FLIGHT_NUMBER_LENGTH;
