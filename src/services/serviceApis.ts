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
