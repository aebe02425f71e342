import type { AvailableFlight, ChangeFlightFare, LowestFare } from '../../src/model/records';
import { sampleOffer } from '../../src/playground/sampleOffer';

export const makeFare = (
  productClass: string,
  parts: Partial<ChangeFlightFare> = {},
): ChangeFlightFare => ({
  productClass,
  productIdentifier: '',
  totalAmount: 88.5,
  availableFareCharges: [],
  ...parts,
});

export const LOWEST_FARE: LowestFare = {
  isPurchased: false,
  isRebooked: false,
  isUnavailable: false,
  fareUnavailableMessageId: 'changeFlightCard.modal.fareUnavailable.originalClass.message',
};

/** An evening flight without fares, unless the test adds some. */
export const makeAvailableFlight = (parts: Partial<AvailableFlight> = {}): AvailableFlight => ({
  ...sampleOffer,
  lowestClassicFare: LOWEST_FARE,
  lowestReserveFare: LOWEST_FARE,
  classicFares: [],
  reserveFares: [],
  availableJourney: { departureStationAmenity: {}, fares: [], segments: [] },
  ...parts,
});
