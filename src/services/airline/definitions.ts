/*
 * Creates one RTK Query API for each of the airline's services, all through `defineService`, which
 * adds the same resend rules to the service's settings. The APIs start without endpoints; the
 * endpoint modules inject theirs later. An API therefore has endpoints once the module that
 * injects them has been loaded.
 */
import { createApi } from '@reduxjs/toolkit/query';

import { settings } from '@/platform/settings';

import { baseQuery, type Service } from '../request/baseQuery';

const { services } = settings;

/** Defines one of the airline's own services. Another file in this folder adds its endpoints. */
function defineService<Name extends string>(reducerPath: Name, service: Omit<Service, 'resends'>) {
  // The last count depends on whether the service names a client. `loyaltyApi` does and gets 1;
  // `radarApi` names none here and gets 0. A function as `client` counts as well, so
  // `businessRulesApi` also gets 1.
  const resends = {
    afterNewToken: 2,
    afterServerFailure: 0,
    afterNewClientToken: service.client ? 1 : 0,
  };
  return createApi({
    reducerPath,
    baseQuery: baseQuery({ ...service, resends }),
    // Stays empty on purpose of `injectEndpoints`, which returns the same API with the added
    // endpoints in its type.
    endpoints: () => ({}),
  });
}

export const loyaltyApi = defineService('loyaltyApi', {
  ...services.loyalty,
  client: 'loyalty',
  tokenHeader: 'authentication',
});

export const airportsApi = defineService('airportsApi', {
  ...services.airports,
  client: 'identity',
});

/** Flight information. */
export const radarApi = defineService('radarApi', {
  ...services.flightInformation,
  tokenHeader: 'Authorization',
});

/**
 * Used both as the key of the endpoint and in the comparison below. Sharing the constant keeps
 * them equal; if they differed, the endpoint would silently get the "identity" client.
 */
export const getByRecordLocatorEndpoint = 'getByRecordLocator';

export const businessRulesApi = defineService('businessRulesApi', {
  ...services.businessRules,
  // Chosen for each endpoint: `getByRecordLocator` gets its own client, while `getAppUpdate` gets
  // "identity".
  client: endpoint =>
    endpoint === getByRecordLocatorEndpoint ? 'businessRulesByRecordLocatorIdentity' : 'identity',
});

export const preferenceCenterApi = defineService('preferenceCenterApi', {
  ...services.preferenceCentre,
  client: 'identity',
});

export const ancillaryApi = defineService('ancillaryApi', {
  ...services.ancillary,
  client: 'identity',
  tokenHeader: 'DotrezToken',
  // True for whatever endpoint is asked about, so the availability lookup counts as well as the
  // sale and the deletion.
  changesBookingInState: () => true,
});

export const seatManagerApi = defineService('seatManagerApi', {
  ...services.seatManager,
  client: 'identity',
});

export const walletApi = defineService('walletApi', { ...services.wallet, client: 'identity' });

/**
 * The state lies under "boardingPassApi", which differs from the constant's name. Reducer paths
 * must be unique within a store.
 */
export const signBoardingPassApi = defineService('boardingPassApi', {
  ...services.barcodeSigning,
  client: 'identity',
});

export const flightAvailabilityApi = defineService('flightAvailabilityApi', {
  ...services.flightAvailability,
  client: 'flightAvailability',
  tokenHeader: 'authentication',
});

export const flightChangeApi = defineService('flightChangeApi', {
  ...services.flightChange,
  client: 'flightChange',
  tokenHeader: 'authentication',
  changesBookingInState: () => true,
});
