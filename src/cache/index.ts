export {
  CACHE_SESSION_DEFAULTS_ID,
  CacheFlightSearchQuery,
  CacheSessionBookingInfo,
} from './classes/session';
export { cloneBoardingPasses, cloneBooking, cloneServiceCharge } from './mappers/cached/clones';
export {
  mapCacheAirportsToMemory,
  mapCacheBoardingPassesToMemory,
  mapCacheBookingToMemory,
  mapCacheFlightInformationToMemory,
  mapCacheFlightSearchQueryToMemory,
  mapCacheMarketToMemory,
  mapCacheNavitaireUserToMemory,
  mapCacheNotificationToMemory,
  mapCacheSessionDefaultsToMemory,
  mapCacheSsrAvailabilityToMemory,
  mapCacheSsrInfoToMemory,
  mapCacheStationToMemory,
  mapCacheTimezoneToMemory,
} from './mappers/cached/records';
export {
  mapAirportsResponseToMemory,
  mapTravelAlertsResponseToMemory,
} from './mappers/responses/airports';
export { mapAvailableAncillariesResponseToMemory } from './mappers/responses/ancillaries';
export { mapBookingBoardingPassesResponseToMemory } from './mappers/responses/boardingPasses';
export {
  mapBookingGraphResponseToMemory,
  mapBookingResponseToMemory,
} from './mappers/responses/booking';
export { mapBookingPassengerResponseToMemory } from './mappers/responses/bookingPassenger';
export type { BookingSource } from './mappers/responses/bookingSource';
export { mapBookingsByPassengerResponseToMemory } from './mappers/responses/bookingsByPassenger';
export {
  mapAppUpdateResponseToMemory,
  mapBusinessRulesByRecordLocatorResponseToMemory,
} from './mappers/responses/businessRules';
export {
  mapBookingCheckInJourneyRequirementsResponseToMemory,
  mapBookingCheckInJourneyStatusResponseToMemory,
  mapBookingCheckinSettingsResponseToMemory,
  mapImpersonateRolesResponseToMemory,
} from './mappers/responses/checkIn';
export { mapErrorResponseToMemory } from './mappers/responses/errors';
export {
  mapFlightAvailabilityResponseToMemory,
  mapFlightChangeResponseToMemory,
  mapLowFareAvailabilityResponseListToMemory,
} from './mappers/responses/flightAvailability';
export { mapFlightInformationResponseToMemory } from './mappers/responses/flightInformation';
export { mapMarketsResponseToMemory, type MarketsGraphResponse } from './mappers/responses/market';
export {
  getBoardingPassesOfSegments,
  mergeBoardingPasses,
} from './mappers/responses/mergeBoardingPasses';
export { mergeRefreshedBooking } from './mappers/responses/mergeRefreshedBooking';
export {
  mapNavitaireUserAddressResponseToMemory,
  mapNavitaireUserResponseToMemory,
  mapTravelDocumentsResponseToMemory,
} from './mappers/responses/navitaireUser';
export {
  mapDeviceCustomerNumberPreferenceResponseToMemory,
  mapDevicePreferenceResponseToMemory,
  mapNotificationResponseToMemory,
} from './mappers/responses/notification';
export {
  mapPassengerTypeResponseToMemory,
  type PassengerTypesGraphResponse,
} from './mappers/responses/passengerType';
export {
  mapAvailablePaymentMethodsResponseToMemory,
  mapCategory50FareRulesResponseToMemory,
  mapPaymentFeeGraphResponseToMemory,
  mapPaymentSettingsResponseToMemory,
  type PaymentFeeGraphResponse,
} from './mappers/responses/payment';
export { mapBookingPrimaryContactResponseToMemory } from './mappers/responses/primaryContact';
export {
  mapReserveFlightsSettingsResponseToMemory,
  mapSeatAssignmentResponseListToMemory,
  mapSeatMapResponseToMemory,
} from './mappers/responses/seatMap';
export {
  mapBookingSsrsAvailabilityResponseToMemory,
  mapSsrGroupResponseToMemory,
  mapSsrResponseToMemory,
  type SsrGroupsGraphResponse,
  type SsrsGraphResponse,
} from './mappers/responses/ssr';
export {
  mapStationResponseToMemory,
  mapTimeZoneResponseToMemory,
} from './mappers/responses/station';
export {
  type JourneyGraphResponse,
  mapJourneyLegStatusResponseToMemory,
  mapJourneyResponseToMemory,
  mapSegmentResponseToMemory,
  mapTripInfoByLegResponseToMemory,
  type SegmentGraphResponse,
  type TripInfoByLegGraphResponse,
  type TripStatusGraphResponse,
} from './mappers/responses/tripInformation';
export { CacheProvider } from './store/CacheProvider';
export { Cache, CacheImpl, type Load } from './store/cache';
export { ObjectStore } from './store/objectStore';
export type { StoredObject } from './store/storedObject';
export { useCacheObjects, useCacheQuery } from './store/useCacheQuery';
export { CacheWriteMode } from './store/writeTransaction';
