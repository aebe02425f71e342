import type { ServiceName } from '../directory';
import type { Endpoint } from '../http/call';
import { airports } from './airports';
import { identity } from './identity';
import { reservations } from './reservations';

/** Every service of the airline and what it answers. An empty list is still to be built. */
export const SERVICES: Readonly<Record<ServiceName, readonly Endpoint[]>> = {
  reservations,
  identity,
  loyalty: [],
  airports,
  flightInformation: [],
  businessRules: [],
  ancillary: [],
  preferenceCentre: [],
  seatManager: [],
  wallet: [],
  barcodeSigning: [],
  flightAvailability: [],
  flightChange: [],
};
