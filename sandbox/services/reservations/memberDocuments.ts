/*
 * Lists, adds, changes and deletes the travel documents in a member's profile. The handlers take
 * the member from the call and change its `documents` array in place, so there is no separate step
 * to save. Adding and changing both go through a strict schema first and end in the same helper,
 * which handles the default document separately for each document type.
 */
import { z } from 'zod';

import { requireFound } from '../../airline/find';
import { createKey } from '../../airline/keys';
import { makeDefault, type Member } from '../../airline/member';
import {
  type Call,
  data,
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  parseBody,
} from '../../http/call';
import { InvalidRequest } from '../../refusals';
import { getMember } from '../access';
import { dateTime, gender } from './bodies';

type MemberDocument = Member['documents'][number];

/** `Number` may be empty, to clear a known traveller or redress number. A passport must have a number. */
const documentChange = z.strictObject({
  Number: z.string().optional(),
  Default: z.literal(true).optional(),
  Nationality: z.string().optional(),
  ExpirationDate: dateTime.optional(),
});

/**
 * `extend` replaces the looser rule for `Number`, so an empty number is accepted in a change but
 * not here. `Name` must be present, although `{}` is enough.
 */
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
      getMember(call).documents.map(({ documentKey, isDefault, ...document }) => ({
        ...document,
        personTravelDocumentKey: documentKey,
        default: isDefault,
      })),
    ),
  ),

  endpoint('POST', 'v1/user/person/traveldocuments', call => {
    const body = parseBody(call, newDocument);
    const { First: first, Middle: middle, Last: last, Suffix: suffix, Title: title } = body.Name;
    // `isDefault` starts as false even if the request asks for a default, because that is settled
    // only once the document is in the list.
    const added: MemberDocument = {
      documentKey: createKey('DOC'),
      documentTypeCode: body.DocumentTypeCode,
      number: body.Number,
      issuedByCode: body.IssuedByCode,
      nationality: body.Nationality,
      expirationDate: body.ExpirationDate,
      dateOfBirth: body.DateOfBirth,
      name: { first, middle, last, suffix, title },
      isDefault: false,
    };
    const { documents } = getMember(call);
    // Checked before the push, so a refused request leaves the list as it was.
    if (documents.some(document => isSameDocument(document, added))) {
      throw new InvalidRequest(400, 'The member has this document already.');
    }
    // The push must come before the default is chosen, because the helper picks its candidates
    // from this list.
    documents.push(added);
    if (body.Default) makeDefaultOfItsType(documents, added);
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v2/user/person/traveldocuments/:documentKey', call => {
    const document = getRequestedDocument(call);
    const body = parseBody(call, documentChange);
    // The stored type decides here, as a change cannot carry a type. A `K` document may have its
    // number cleared with `''`, a `P` document may not.
    if (body.Number === '' && document.documentTypeCode === 'P') {
      throw new InvalidRequest(400, 'A passport has a number.');
    }
    // `??` keeps the old value only if the field is left out. An empty string is stored, which is
    // how a number is cleared.
    document.number = body.Number ?? document.number;
    document.nationality = body.Nationality ?? document.nationality;
    document.expirationDate = body.ExpirationDate ?? document.expirationDate;
    if (body.Default) makeDefaultOfItsType(getMember(call).documents, document);
    return EMPTY_RESPONSE;
  }),

  endpoint('DELETE', 'v1/user/person/traveldocuments/:documentKey', call => {
    const { documents } = getMember(call);
    // `indexOf` compares by identity, so the lookup has to return the very object in this array.
    // An index of -1 would make `splice` remove the last document.
    documents.splice(documents.indexOf(getRequestedDocument(call)), 1);
    return EMPTY_RESPONSE;
  }),
];

/**
 * Two missing issuers count as equal, so type and number alone decide when neither document names
 * one.
 */
const isSameDocument = (first: MemberDocument, second: MemberDocument) =>
  first.documentTypeCode === second.documentTypeCode &&
  first.number === second.number &&
  first.issuedByCode === second.issuedByCode;

function getRequestedDocument(call: Call<'documentKey'>): MemberDocument {
  const key = call.param('documentKey');
  return requireFound(
    getMember(call).documents.find(({ documentKey }) => documentKey === key),
    'Document',
  );
}

/**
 * The filtered array is new but holds the same objects, so a flag set on them shows in the
 * member's list. Choosing a `P` document leaves the default among the `K` documents alone.
 */
function makeDefaultOfItsType(documents: readonly MemberDocument[], chosen: MemberDocument): void {
  makeDefault(
    documents.filter(({ documentTypeCode }) => documentTypeCode === chosen.documentTypeCode),
    chosen,
  );
}
