import {
  type NewTravelDocument,
  type TravelDocumentChange,
  travelDocumentEndpoints,
} from '@/services/reservations';

import { change, read } from '../common/requests';

export const fetchTravelDocuments = () =>
  read(travelDocumentEndpoints.getTravelDocuments, undefined);

export const createTravelDocument = (document: NewTravelDocument) =>
  change(travelDocumentEndpoints.createTravelDocument, document);

export const updateTravelDocument = (document: TravelDocumentChange) =>
  change(travelDocumentEndpoints.updateTravelDocument, document);

export const deleteTravelDocument = (document: { documentKey: string }) =>
  change(travelDocumentEndpoints.deleteTravelDocument, document);
