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
export { persist } from './request/persist';
export { send } from './request/send';
export * from './reservations/bookings';
export { forgetReads, navitaireApi } from './reservations/navitaireApi';
export type { UserToken } from './session/accessTokens';
export {
  getCachedUserToken,
  getNewUserToken,
  signInUser,
  signOutUser,
  signOutUserAndGetAnonymousToken,
  startSession,
  travellerTokens,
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
