export { ignoreFutureTime } from './classes/age';
export { CacheFlightInformation } from './classes/cacheFlightInformation';
export { CacheFlightSearchQuery, CacheSessionBookingInfo } from './classes/cacheSession';
export { omitPrivateData } from './mappers/cached/omitPrivateData';
export {
  mapCacheAirportsToMemory,
  mapCacheBoardingPassesToMemory,
  mapCacheBookingToMemory,
  mapCacheFlightInformationToMemory,
  mapCacheFlightSearchQueryToMemory,
  mapCacheMarketToMemory,
  mapCacheNavitaireUserToMemory,
  mapCacheNotificationToMemory,
  mapCacheSsrAvailabilityToMemory,
  mapCacheSsrInfoToMemory,
  mapCacheStationToMemory,
  mapCacheTimezoneToMemory,
} from './mappers/cached/records';
export {
  mapAirportsResponseToMemory,
  mapTravelAlertsResponseToMemory,
} from './mappers/responses/mapAirports';
export { mapAvailableAncillariesResponseToMemory } from './mappers/responses/mapAncillaries';
export { mapBookingBoardingPassesResponseToMemory } from './mappers/responses/mapBoardingPasses';
export {
  mapBookingGraphResponseToMemory,
  mapBookingResponseToMemory,
} from './mappers/responses/mapBooking';
export type { BookingSource } from './mappers/responses/bookingSource';
export { mapBookingsByPassengerResponseToMemory } from './mappers/responses/mapBookingsByPassenger';
export {
  mapAppUpdateResponseToMemory,
  mapBusinessRulesByRecordLocatorResponseToMemory,
} from './mappers/responses/mapBusinessRules';
export {
  mapBookingCheckInJourneyRequirementsResponseToMemory,
  mapBookingCheckInJourneyStatusResponseToMemory,
  mapBookingCheckinSettingsResponseToMemory,
} from './mappers/responses/mapCheckIn';
export { mapErrorResponseToMemory } from './mappers/responses/mapErrors';
export {
  mapFlightAvailabilityResponseToMemory,
  mapFlightChangeResponseToMemory,
  mapLowFareAvailabilityResponseListToMemory,
} from './mappers/responses/mapFlightAvailability';
export { mapFlightInformationResponseToMemory } from './mappers/responses/mapFlightInformation';
export {
  mapMarketsResponseToMemory,
  type MarketsGraphResponse,
} from './mappers/responses/mapMarket';
export {
  getBoardingPassesOfSegments,
  mergeBoardingPasses,
} from './mappers/responses/mergeBoardingPasses';
export { mergeRefreshedBooking } from './mappers/responses/mergeRefreshedBooking';
export {
  mapNavitaireUserAddressResponseToMemory,
  mapNavitaireUserResponseToMemory,
  mapTravelDocumentsResponseToMemory,
} from './mappers/responses/mapNavitaireUser';
export {
  mapDeviceCustomerNumberPreferenceResponseToMemory,
  mapDevicePreferenceResponseToMemory,
  mapNotificationResponseToMemory,
} from './mappers/responses/mapNotification';
export {
  mapPassengerTypeResponseToMemory,
  type PassengerTypesGraphResponse,
} from './mappers/responses/mapPassengerType';
export {
  mapAvailablePaymentMethodsResponseToMemory,
  mapCategory50FareRulesResponseToMemory,
  mapPaymentFeeGraphResponseToMemory,
  mapPaymentSettingsResponseToMemory,
  type PaymentFeeGraphResponse,
} from './mappers/responses/mapPayment';
export { mapBookingPrimaryContactResponseToMemory } from './mappers/responses/mapPrimaryContact';
export {
  mapReserveFlightsSettingsResponseToMemory,
  mapSeatAssignmentResponseListToMemory,
  mapSeatMapResponseToMemory,
} from './mappers/responses/mapSeatMap';
export {
  mapBookingSsrsAvailabilityResponseToMemory,
  mapSsrGroupResponseToMemory,
  mapSsrResponseToMemory,
  type SsrGroupsGraphResponse,
  type SsrsGraphResponse,
} from './mappers/responses/mapSsr';
export {
  mapStationResponseToMemory,
  mapTimeZoneResponseToMemory,
} from './mappers/responses/mapStation';
export {
  type JourneyGraphResponse,
  mapJourneyResponseToMemory,
  mapTripInfoByLegResponseToMemory,
  mapTripStatusResponseToMemory,
  type TripInfoByLegGraphResponse,
} from './mappers/responses/mapTripInformation';
export { CacheProvider } from './store/CacheProvider';
export { Cache, CacheImpl, type Load, type LoadTransaction } from './store/cache';
export type { StoredObject } from './store/storedObject';
export { useCacheObjects, useCacheQuery } from './store/useCacheQuery';
export { CacheWriteMode } from './store/writeTransaction';
