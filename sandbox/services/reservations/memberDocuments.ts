import { z } from 'zod';

import { found } from '../../airline/find';
import { newKey } from '../../airline/keys';
import { makeDefault, type Member } from '../../airline/member';
import { type Call, data, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { Mistake } from '../../refusals';
import { memberOf } from '../access';
import { dateTime, gender } from './bodies';

type MemberDocument = Member['documents'][number];

/** A known traveller or redress number can be emptied, not a passport's. */
const documentChange = z.strictObject({
  Number: z.string().optional(),
  Default: z.literal(true).optional(),
  Nationality: z.string().optional(),
  ExpirationDate: dateTime.optional(),
});

const newDocument = documentChange.extend({
  DocumentTypeCode: z.enum(['P', 'K', 'CTN', 'RN']),
  Number: z.string().min(1),
  IssuedByCode: z.string().optional(),
  Name: z.strictObject({
    First: z.string().optional(),
    Last: z.string().optional(),
    Middle: z.string().optional(),
    Suffix: z.string().optional(),
    Title: z.string().optional(),
  }),
  Gender: gender.optional(),
  DateOfBirth: dateTime.optional(),
});

export const memberDocuments: Endpoint[] = [
  endpoint('GET', 'v1/user/person/traveldocuments', call =>
    data(
      memberOf(call).documents.map(({ documentKey, isDefault, ...document }) => ({
        ...document,
        personTravelDocumentKey: documentKey,
        default: isDefault,
      })),
    ),
  ),

  endpoint('POST', 'v1/user/person/traveldocuments', call => {
    const body = readBody(call, newDocument);
    const { First: first, Middle: middle, Last: last, Suffix: suffix, Title: title } = body.Name;
    const added: MemberDocument = {
      documentKey: newKey('DOC'),
      documentTypeCode: body.DocumentTypeCode,
      number: body.Number,
      issuedByCode: body.IssuedByCode,
      nationality: body.Nationality,
      expirationDate: body.ExpirationDate,
      dateOfBirth: body.DateOfBirth,
      name: { first, middle, last, suffix, title },
      isDefault: false,
    };
    const { documents } = memberOf(call);
    if (documents.some(document => isSameDocument(document, added))) {
      throw new Mistake(400, 'The member has this document already.');
    }
    documents.push(added);
    if (body.Default) makeDefaultOfItsType(documents, added);
    return DONE;
  }),

  endpoint('PATCH', 'v2/user/person/traveldocuments/:documentKey', call => {
    const document = documentOf(call);
    const body = readBody(call, documentChange);
    if (body.Number === '' && document.documentTypeCode === 'P') {
      throw new Mistake(400, 'A passport has a number.');
    }
    document.number = body.Number ?? document.number;
    document.nationality = body.Nationality ?? document.nationality;
    document.expirationDate = body.ExpirationDate ?? document.expirationDate;
    if (body.Default) makeDefaultOfItsType(memberOf(call).documents, document);
    return DONE;
  }),

  endpoint('DELETE', 'v1/user/person/traveldocuments/:documentKey', call => {
    const { documents } = memberOf(call);
    documents.splice(documents.indexOf(documentOf(call)), 1);
    return DONE;
  }),
];

const isSameDocument = (first: MemberDocument, second: MemberDocument) =>
  first.documentTypeCode === second.documentTypeCode &&
  first.number === second.number &&
  first.issuedByCode === second.issuedByCode;

function documentOf(call: Call<'documentKey'>): MemberDocument {
  const key = call.param('documentKey');
  return found(
    memberOf(call).documents.find(({ documentKey }) => documentKey === key),
    'Document',
  );
}

function makeDefaultOfItsType(documents: readonly MemberDocument[], chosen: MemberDocument): void {
  makeDefault(
    documents.filter(({ documentTypeCode }) => documentTypeCode === chosen.documentTypeCode),
    chosen,
  );
}
