import type { ServiceName } from '../directory';
import type { Endpoint } from '../http/call';
import { airports } from './airports';
import { ancillary } from './ancillary';
import { barcodeSigning } from './barcodeSigning';
import { businessRules } from './businessRules';
import { flightAvailability } from './flightAvailability';
import { flightChange } from './flightChange';
import { flightInformation } from './flightInformation';
import { identity } from './identity';
import { loyalty } from './loyalty';
import { preferenceCentre } from './preferenceCentre';
import { reservations } from './reservations';
import { seatManager } from './seatManager';
import { wallet } from './wallet';

/** The endpoints of each service. */
export const SERVICES: Readonly<Record<ServiceName, readonly Endpoint[]>> = {
  reservations,
  identity,
  loyalty,
  airports,
  flightInformation,
  businessRules,
  ancillary,
  preferenceCentre,
  seatManager,
  wallet,
  barcodeSigning,
  flightAvailability,
  flightChange,
};
