/*
 * Reads and changes the data of the signed-in member, and enrols new members. The handlers change
 * the object from `getMember` in place, so there is no separate step to save it. E-mails, phone
 * numbers and addresses share the entry helpers at the end, which turn the `default` of a body
 * into `isDefault` and let `makeDefault` update the list. Names and e-mail addresses must pass
 * `requireFreeName` before they are stored.
 */
import { isDeepStrictEqual } from 'node:util';

import { z } from 'zod';

import { PHONE_TYPES } from '../../airline/codes';
import { requireFound } from '../../airline/find';
import { createKey } from '../../airline/keys';
import { enrolMember, findMember, makeDefault, type Member } from '../../airline/member';
import type { World } from '../../airline/world';
import { data, EMPTY_RESPONSE, type Endpoint, endpoint, parseBody } from '../../http/call';
import { InvalidRequest, Refusal } from '../../refusals';
import { getMember } from '../access';
import { address, codeSchema, dateTime, gender } from './bodies';
import { buildMemberAddressResponse, buildMemberResponse } from './memberResponse';

const cultureCode = z.enum(['en-CA', 'fr-CA']);

/**
 * Strict objects limit what can be changed: a request with a first or last name is rejected,
 * because only the middle name is listed.
 */
const personChange = z.strictObject({
  name: z.strictObject({ middle: z.string() }).optional(),
  details: z
    .strictObject({
      dateOfBirth: dateTime.optional(),
      preferredCultureCode: cultureCode.optional(),
      nationality: z.string().optional(),
      residentCountry: z.string().optional(),
    })
    .optional(),
});

/** The app shows only the default entry. So each entry that it saves must become the default one. */
const chosen = z.literal(true);

const email = z.strictObject({ email: z.email(), default: chosen });

const phoneNumber = z.strictObject({
  type: codeSchema(PHONE_TYPES),
  number: z.string().min(1),
  default: chosen,
});

const addressChange = address.extend({ default: chosen });
/**
 * A new address must state its type, and only "H" is accepted. A change must not send a type at
 * all, because the strict `addressChange` does not know that field.
 */
const newAddress = addressChange.extend({ addressTypeCode: z.literal('H') });

const passwordChange = z.strictObject({ NewPassword: z.string(), CurrentPassword: z.string() });

const userNameChange = z.strictObject({ username: z.string().min(1) });

/**
 * Each tuple requires exactly one entry, so a sign-up with no phone number or with two addresses
 * is rejected.
 */
const signUp = z.strictObject({
  username: z.email(),
  password: z.string().min(1),
  person: z.strictObject({
    type: z.literal(1),
    name: z.strictObject({
      first: z.string().min(1),
      middle: z.string().optional(),
      last: z.string().min(1),
    }),
    details: z.strictObject({
      gender,
      dateOfBirth: dateTime.optional(),
      preferredCultureCode: cultureCode,
    }),
    emailAddresses: z.tuple([email.extend({ type: z.literal('P') })]),
    phoneNumbers: z.tuple([phoneNumber]),
    addresses: z.tuple([newAddress]),
  }),
});

/** The data of the signed-in member, and the sign-up of new members. */
export const account: Endpoint[] = [
  endpoint('GET', 'v1/user/person', call => data(buildMemberResponse(getMember(call)))),

  endpoint('PATCH', 'v1/user/person', call => {
    const member = getMember(call);
    const { name, details } = parseBody(call, personChange);
    // Copies only the fields that were sent, so a request with just a nationality leaves the date
    // of birth as it is. A missing `name` or `details` is undefined, which `Object.assign`
    // ignores.
    Object.assign(member.name, name);
    Object.assign(member, details);
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v1/user/person/emails/:key', call => {
    const member = getMember(call);
    const change = parseBody(call, email);
    // Must come before the change, so that a refusal leaves the entry as it was. Passing the
    // member allows saving their own address again.
    requireFreeName(call.world, change.email, member);
    changeEntry(member.emails, call.param('key'), change);
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'v1/user/person/phoneNumbers', call => {
    addEntry(getMember(call).phoneNumbers, createEntry('PHONE', parseBody(call, phoneNumber)));
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v1/user/person/phoneNumbers/:key', call => {
    changeEntry(getMember(call).phoneNumbers, call.param('key'), parseBody(call, phoneNumber));
    return EMPTY_RESPONSE;
  }),

  endpoint('GET', 'v1/user/person/addresses', call =>
    data(getMember(call).addresses.map(buildMemberAddressResponse)),
  ),

  endpoint('POST', 'v1/user/person/addresses', call => {
    addEntry(getMember(call).addresses, createEntry('ADDRESS', parseBody(call, newAddress)));
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v1/user/person/addresses/:key', call => {
    changeEntry(getMember(call).addresses, call.param('key'), parseBody(call, addressChange));
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'v3/user/password/change', call => {
    const member = getMember(call);
    const { CurrentPassword, NewPassword } = parseBody(call, passwordChange);
    // Compared before the assignment, so a wrong current password leaves the old one in force.
    if (CurrentPassword !== member.password) throw new Refusal(400, 'nsk:Password:Incorrect');
    member.password = NewPassword;
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v1/users/:userKey', call => {
    const member = getMember(call);
    // The key in the path must be that of the signed-in member, so nobody can rename another
    // member.
    if (call.param('userKey') !== member.userKey) throw new Refusal(403, 'nsk:User:NotAllowed');
    const { username } = parseBody(call, userNameChange);
    requireFreeName(call.world, username, member);
    member.userName = username;
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'v1/user', call => {
    const { username, password, person } = parseBody(call, signUp);
    // A new member has no record yet, so no owner is passed and any holder of the name leads to a
    // refusal.
    requireFreeName(call.world, username);
    // The details are spread after `dateOfBirth: null`, so null remains only if no date was sent.
    // The e-mail entry is built from the user name, which makes both the same at first.
    enrolMember(call.world.members, call.world.clock.now(), {
      userName: username,
      password,
      name: person.name,
      dateOfBirth: null,
      ...person.details,
      emails: [createEntry('EMAIL', { email: username, default: true })],
      phoneNumbers: person.phoneNumbers.map(it => createEntry('PHONE', it)),
      addresses: person.addresses.map(it => createEntry('ADDRESS', it)),
    });
    return EMPTY_RESPONSE;
  }),
];

/** Members can be found by their e-mail address, so two members cannot have the same one. */
function requireFreeName({ members }: World, name: string, owner?: Member): void {
  const holder = findMember(members, name);
  // Compares objects, not keys, so the owner must be the very object that is in `members`.
  if (holder && holder !== owner) throw new Refusal(400, 'nsk-server:AgentNameExists');
}

/**
 * The part that the helpers need of each kind of entry. The remaining fields differ per kind and
 * pass through unchanged.
 */
interface Entry {
  key: string;
  isDefault: boolean;
}

/**
 * Turns `{ email, default: true }` into `{ email, key, isDefault: true }`. The field needs another
 * name here because `default` is a reserved word and cannot be a variable.
 */
function createEntry<Body extends { default: true }>(
  kind: string,
  { default: isDefault, ...details }: Body,
) {
  return { ...details, key: createKey(kind), isDefault };
}

function addEntry<Of extends Entry>(entries: Of[], added: Of): void {
  // Keys and default flags are left out of the comparison. The added entry has its own new key, so
  // with keys included no duplicate would be found.
  if (entries.some(entry => isDeepStrictEqual(getDetails(entry), getDetails(added)))) {
    throw new InvalidRequest(400, 'The member has this entry already.');
  }
  entries.push(added);
  // Runs after the push, so that the list it receives contains the new default entry.
  makeDefault(entries, added);
}

const getDetails = ({ key: _key, isDefault: _isDefault, ...details }: Entry) => details;

/**
 * Merges the change into the entry: fields that were not sent keep their value, and the key stays
 * the same. An unknown key is refused by `requireFound` before anything changes.
 */
function changeEntry(
  entries: readonly Entry[],
  key: string,
  { default: isDefault, ...change }: { default: true },
): void {
  const entry = requireFound(
    entries.find(it => it.key === key),
    'Entry',
  );
  Object.assign(entry, change, { isDefault });
  makeDefault(entries, entry);
}
