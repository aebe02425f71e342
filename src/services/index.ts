import {
  airportsApi,
  ancillaryApi,
  businessRulesApi,
  flightAvailabilityApi,
  flightChangeApi,
  loyaltyApi,
  preferenceCenterApi,
  radarApi,
  seatManagerApi,
  signBoardingPassApi,
  walletApi,
} from './airline/definitions';
import { identityApi } from './identity/identityApi';
import { navitaireApi } from './reservations/navitaireApi';

export { identityApi, getIdentityAccessTokenQuery } from './identity/identityApi';
export * from './airline/airports';
export * from './airline/ancillary';
export * from './airline/barcodeSigning';
export * from './airline/businessRules';
export * from './airline/definitions';
export * from './airline/flightAvailability';
export * from './airline/flightChange';
export * from './airline/flightInformation';
export * from './airline/loyalty';
export * from './airline/preferenceCentre';
export * from './airline/seatManager';
export * from './airline/wallet';
export * from './logger/experienceMonitor';
export * from './logger/firebaseEventLogger';
export * from './logger/logger';
export { fanOut } from './request/fanOut';
export * from './request/failures';
export { countChanges, noteChange, watchLateReads } from './request/freshReads';
export { TOKEN_TIMED_OUT } from './request/nextStep';
export { persist } from './request/persist';
export { send } from './request/send';
export * from './reservations/account';
export * from './reservations/bookings';
export * from './reservations/checkIn';
export * from './reservations/fareRules';
export { forgetReads, navitaireApi } from './reservations/navitaireApi';
export * from './reservations/passengerDocuments';
export * from './reservations/passengers';
export * from './reservations/payments';
export * from './reservations/primaryContact';
export * from './reservations/roles';
export * from './reservations/seats';
export * from './reservations/spreadRefund';
export * from './reservations/ssrs';
export * from './reservations/stations';
export * from './reservations/travelDocuments';
export type { UserToken } from './session/accessTokens';
export {
  forgetCredentials,
  getCachedUserToken,
  getNewUserToken,
  signInUser,
  signOutUser,
  signOutUserAndGetAnonymousToken,
  startSession,
  travellerTokens,
  updateCredentials,
} from './session/session';

export { unregisterDevice } from './session/unregisterDevice';

/** Every service definition, for the store. */
export const serviceApis = [
  identityApi,
  loyaltyApi,
  navitaireApi,
  airportsApi,
  radarApi,
  businessRulesApi,
  preferenceCenterApi,
  ancillaryApi,
  seatManagerApi,
  walletApi,
  signBoardingPassApi,
  flightAvailabilityApi,
  flightChangeApi,
] as const;
