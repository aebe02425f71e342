import {
  type NewPassengerDocument,
  type PassengerDocumentChange,
  passengerDocumentEndpoints as endpoints,
  type PassengerDocumentKeys,
} from '@/services';

import { change } from '../common/requests';

/** The documents of a passenger in the booking in state, and of the infant on the passenger's lap. */
const documents = {
  createPassengerTravelDocument: (document: NewPassengerDocument) =>
    change(endpoints.createPassengerTravelDocument, document),
  patchPassengerTravelDocument: (document: PassengerDocumentChange) =>
    change(endpoints.patchPassengerTravelDocument, document),
  deletePassengerTravelDocument: (keys: PassengerDocumentKeys) =>
    change(endpoints.deletePassengerTravelDocument, keys),
  createInfantTravelDocument: (document: NewPassengerDocument) =>
    change(endpoints.createInfantTravelDocument, document),
  patchInfantTravelDocument: (document: PassengerDocumentChange) =>
    change(endpoints.patchInfantTravelDocument, document),
  deleteInfantTravelDocument: (keys: PassengerDocumentKeys) =>
    change(endpoints.deleteInfantTravelDocument, keys),
};
export const usePassengerTravelDocument = () => documents;
