import type { TravelDocumentType } from '@/model/enumerations';
import type { PassengerName } from '@/model/records';

import type { ServiceRequest } from '../request/baseQuery';
import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

interface DocumentDetails {
  number?: string;
  name?: PassengerName;
  nationality?: string;
  birthCountry?: string;
  dateOfBirth?: string;
  expirationDate?: string;
}

export interface NewPassengerDocument {
  passengerKey: string;
  body: DocumentDetails & { documentTypeCode: TravelDocumentType; issuedByCode: string };
}

export interface PassengerDocumentKeys {
  passengerKey: string;
  travelDocumentKey: string;
}

export interface PassengerDocumentChange extends PassengerDocumentKeys {
  body: DocumentDetails;
}

type ToDocuments = (passengerKey: string) => string;

const ofPassenger: ToDocuments = key => path`v2/booking/passengers/${key}/documents`;
/** The one on the passenger's lap. */
const ofInfant: ToDocuments = key => path`v2/booking/passengers/${key}/infant/documents`;

function create(toDocuments: ToDocuments) {
  return ({ passengerKey, body }: NewPassengerDocument): ServiceRequest => ({
    url: toDocuments(passengerKey),
    method: 'POST',
    body,
  });
}

function change(toDocuments: ToDocuments) {
  return ({ passengerKey, travelDocumentKey, body }: PassengerDocumentChange): ServiceRequest => ({
    url: toDocuments(passengerKey) + path`/${travelDocumentKey}`,
    method: 'PATCH',
    body,
  });
}

function remove(toDocuments: ToDocuments) {
  return ({ passengerKey, travelDocumentKey }: PassengerDocumentKeys): ServiceRequest => ({
    url: toDocuments(passengerKey) + path`/${travelDocumentKey}`,
    method: 'DELETE',
  });
}

export const { endpoints: passengerDocumentEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    createPassengerTravelDocument: build.mutation<unknown, NewPassengerDocument>({
      query: create(ofPassenger),
    }),
    patchPassengerTravelDocument: build.mutation<unknown, PassengerDocumentChange>({
      query: change(ofPassenger),
    }),
    deletePassengerTravelDocument: build.mutation<unknown, PassengerDocumentKeys>({
      query: remove(ofPassenger),
    }),
    createInfantTravelDocument: build.mutation<unknown, NewPassengerDocument>({
      query: create(ofInfant),
    }),
    patchInfantTravelDocument: build.mutation<unknown, PassengerDocumentChange>({
      query: change(ofInfant),
    }),
    deleteInfantTravelDocument: build.mutation<unknown, PassengerDocumentKeys>({
      query: remove(ofInfant),
    }),
  }),
});
