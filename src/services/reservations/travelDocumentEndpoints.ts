import { mapTravelDocumentsResponseToMemory } from '@/cache';
import type { TravelDocumentType } from '@/model/enumerations';
import type { TravelDocument } from '@/model/records';
import { checked, travelDocumentsResponseSchema } from '@/model/responses';

import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

interface DocumentDetails {
  default?: boolean;
  number?: string;
  nationality?: string;
  expirationDate?: string;
}

export interface NewTravelDocument extends DocumentDetails {
  documentTypeCode: TravelDocumentType;
  issuedByCode?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  suffix?: string;
  title?: string;
  /** A number from `getGenderIdentifier`. */
  gender?: number;
  dateOfBirth?: string;
}

export interface TravelDocumentChange extends DocumentDetails {
  documentKey: string;
}

/** The documents in the member's profile. */
export const { endpoints: travelDocumentEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getTravelDocuments: build.query<TravelDocument[], void>({
      query: () => ({ url: 'v1/user/person/traveldocuments' }),
      transformResponse: checked(travelDocumentsResponseSchema, mapTravelDocumentsResponseToMemory),
    }),

    createTravelDocument: build.mutation<unknown, NewTravelDocument>({
      query: document => ({
        url: 'v1/user/person/traveldocuments',
        method: 'POST',
        body: {
          ...buildDetails(document),
          DocumentTypeCode: document.documentTypeCode,
          IssuedByCode: document.issuedByCode,
          Name: {
            First: document.firstName,
            Last: document.lastName,
            Middle: document.middleName,
            Suffix: document.suffix,
            Title: document.title,
          },
          Gender: document.gender,
          DateOfBirth: document.dateOfBirth,
        },
      }),
    }),

    updateTravelDocument: build.mutation<unknown, TravelDocumentChange>({
      query: document => ({
        url: path`v2/user/person/traveldocuments/${document.documentKey}`,
        method: 'PATCH',
        body: buildDetails(document),
      }),
    }),

    deleteTravelDocument: build.mutation<unknown, { documentKey: string }>({
      query: ({ documentKey }) => ({
        url: path`v1/user/person/traveldocuments/${documentKey}`,
        method: 'DELETE',
      }),
    }),
  }),
});

function buildDetails(document: DocumentDetails) {
  return {
    Number: document.number,
    Default: document.default,
    Nationality: document.nationality,
    ExpirationDate: document.expirationDate,
  };
}
