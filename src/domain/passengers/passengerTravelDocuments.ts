import {
  type NewPassengerDocument,
  type PassengerDocumentChange,
  passengerDocumentEndpoints as endpoints,
  type PassengerDocumentKeys,
} from '@/services/reservations';

import { change } from '../common/requests';

// These functions change the documents of a passenger in the session's booking, or of the infant on the passenger's lap.

export const createPassengerTravelDocument = (document: NewPassengerDocument) =>
  change(endpoints.createPassengerTravelDocument, document);

export const patchPassengerTravelDocument = (document: PassengerDocumentChange) =>
  change(endpoints.patchPassengerTravelDocument, document);

export const deletePassengerTravelDocument = (keys: PassengerDocumentKeys) =>
  change(endpoints.deletePassengerTravelDocument, keys);

export const createInfantTravelDocument = (document: NewPassengerDocument) =>
  change(endpoints.createInfantTravelDocument, document);

export const patchInfantTravelDocument = (document: PassengerDocumentChange) =>
  change(endpoints.patchInfantTravelDocument, document);

export const deleteInfantTravelDocument = (keys: PassengerDocumentKeys) =>
  change(endpoints.deleteInfantTravelDocument, keys);
