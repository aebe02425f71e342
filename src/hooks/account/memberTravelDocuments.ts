import {
  type NewTravelDocument,
  type TravelDocumentChange,
  travelDocumentEndpoints,
} from '@/services/reservations';

import { change, read } from '../common/requests';
import { useAnswer } from '../common/useAnswer';

export const fetchTravelDocuments = () =>
  read(travelDocumentEndpoints.getTravelDocuments, undefined);

export const createTravelDocument = (document: NewTravelDocument) =>
  change(travelDocumentEndpoints.createTravelDocument, document);

export const updateTravelDocument = (document: TravelDocumentChange) =>
  change(travelDocumentEndpoints.updateTravelDocument, document);

export const deleteTravelDocument = (document: { documentKey: string }) =>
  change(travelDocumentEndpoints.deleteTravelDocument, document);

/** The documents in the member's profile. */
export function useTravelDocuments() {
  const [travelDocuments, fetch] = useAnswer(fetchTravelDocuments);
  return {
    /** None until this component has fetched them. */
    travelDocuments,
    fetchTravelDocuments: fetch,
    createTravelDocument,
    updateTravelDocument,
    deleteTravelDocument,
  };
}
