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

type GetDocumentsPath = (passengerKey: string) => string;

const getPassengerDocumentsPath: GetDocumentsPath = key =>
  path`v2/booking/passengers/${key}/documents`;
/** For the infant on the passenger's lap. */
const getInfantDocumentsPath: GetDocumentsPath = key =>
  path`v2/booking/passengers/${key}/infant/documents`;

function create(getDocumentsPath: GetDocumentsPath) {
  return ({ passengerKey, body }: NewPassengerDocument): ServiceRequest => ({
    url: getDocumentsPath(passengerKey),
    method: 'POST',
    body,
  });
}

function change(getDocumentsPath: GetDocumentsPath) {
  return ({ passengerKey, travelDocumentKey, body }: PassengerDocumentChange): ServiceRequest => ({
    url: getDocumentsPath(passengerKey) + path`/${travelDocumentKey}`,
    method: 'PATCH',
    body,
  });
}

function remove(getDocumentsPath: GetDocumentsPath) {
  return ({ passengerKey, travelDocumentKey }: PassengerDocumentKeys): ServiceRequest => ({
    url: getDocumentsPath(passengerKey) + path`/${travelDocumentKey}`,
    method: 'DELETE',
  });
}

export const { endpoints: passengerDocumentEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    createPassengerTravelDocument: build.mutation<unknown, NewPassengerDocument>({
      query: create(getPassengerDocumentsPath),
    }),
    patchPassengerTravelDocument: build.mutation<unknown, PassengerDocumentChange>({
      query: change(getPassengerDocumentsPath),
    }),
    deletePassengerTravelDocument: build.mutation<unknown, PassengerDocumentKeys>({
      query: remove(getPassengerDocumentsPath),
    }),
    createInfantTravelDocument: build.mutation<unknown, NewPassengerDocument>({
      query: create(getInfantDocumentsPath),
    }),
    patchInfantTravelDocument: build.mutation<unknown, PassengerDocumentChange>({
      query: change(getInfantDocumentsPath),
    }),
    deleteInfantTravelDocument: build.mutation<unknown, PassengerDocumentKeys>({
      query: remove(getInfantDocumentsPath),
    }),
  }),
});
