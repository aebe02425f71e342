import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';

import { PHONE_TYPES } from '../../airline/codes';
import { found } from '../../airline/find';
import { newKey } from '../../airline/keys';
import { enrol, findMember, makeDefault, type Member } from '../../airline/member';
import type { World } from '../../airline/world';
import { data, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { Mistake, Refusal } from '../../refusals';
import { memberOf } from '../access';
import { address, codeOf, dateTime, gender } from './bodies';
import { describeMember, describeMemberAddress } from './describeMember';

const cultureCode = z.enum(['en-CA', 'fr-CA']);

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

/** Whatever the app saves is to be the one that it shows. */
const chosen = z.literal(true);

const email = z.strictObject({ email: z.email(), default: chosen });

const phoneNumber = z.strictObject({
  type: codeOf(PHONE_TYPES),
  number: z.string().min(1),
  default: chosen,
});

const addressChange = address.extend({ default: chosen });
const newAddress = addressChange.extend({ addressTypeCode: z.literal('H') });

const passwordChange = z.strictObject({ NewPassword: z.string(), CurrentPassword: z.string() });

const userNameChange = z.strictObject({ username: z.string().min(1) });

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

/** The signed-in member's own data, and how somebody becomes a member. */
export const account: Endpoint[] = [
  endpoint('GET', 'v1/user/person', call => data(describeMember(memberOf(call)))),

  endpoint('PATCH', 'v1/user/person', call => {
    const member = memberOf(call);
    const { name, details } = readBody(call, personChange);
    Object.assign(member.name, name);
    Object.assign(member, details);
    return DONE;
  }),

  endpoint('PATCH', 'v1/user/person/emails/:key', call => {
    const member = memberOf(call);
    const change = readBody(call, email);
    requireFreeName(call.world, change.email, member);
    changeEntry(member.emails, call.param('key'), change);
    return DONE;
  }),

  endpoint('POST', 'v1/user/person/phoneNumbers', call => {
    addEntry(memberOf(call).phoneNumbers, newEntry('PHONE', readBody(call, phoneNumber)));
    return DONE;
  }),

  endpoint('PATCH', 'v1/user/person/phoneNumbers/:key', call => {
    changeEntry(memberOf(call).phoneNumbers, call.param('key'), readBody(call, phoneNumber));
    return DONE;
  }),

  endpoint('GET', 'v1/user/person/addresses', call =>
    data(memberOf(call).addresses.map(describeMemberAddress)),
  ),

  endpoint('POST', 'v1/user/person/addresses', call => {
    addEntry(memberOf(call).addresses, newEntry('ADDRESS', readBody(call, newAddress)));
    return DONE;
  }),

  endpoint('PATCH', 'v1/user/person/addresses/:key', call => {
    changeEntry(memberOf(call).addresses, call.param('key'), readBody(call, addressChange));
    return DONE;
  }),

  endpoint('POST', 'v3/user/password/change', call => {
    const member = memberOf(call);
    const { CurrentPassword, NewPassword } = readBody(call, passwordChange);
    if (CurrentPassword !== member.password) throw new Refusal(400, 'nsk:Password:Incorrect');
    member.password = NewPassword;
    return DONE;
  }),

  endpoint('PATCH', 'v1/users/:userKey', call => {
    const member = memberOf(call);
    if (call.param('userKey') !== member.userKey) throw new Refusal(403, 'nsk:User:NotAllowed');
    const { username } = readBody(call, userNameChange);
    requireFreeName(call.world, username, member);
    member.userName = username;
    return DONE;
  }),

  endpoint('POST', 'v1/user', call => {
    const { username, password, person } = readBody(call, signUp);
    requireFreeName(call.world, username);
    enrol(call.world.members, call.world.clock.now(), {
      userName: username,
      password,
      name: person.name,
      dateOfBirth: null,
      ...person.details,
      emails: [newEntry('EMAIL', { email: username, default: true })],
      phoneNumbers: person.phoneNumbers.map(it => newEntry('PHONE', it)),
      addresses: person.addresses.map(it => newEntry('ADDRESS', it)),
    });
    return DONE;
  }),
];

/** Members may be known by their e-mail address: no two of them share one. */
function requireFreeName({ members }: World, name: string, owner?: Member): void {
  const holder = findMember(members, name);
  if (holder && holder !== owner) throw new Refusal(400, 'nsk-server:AgentNameExists');
}

interface Entry {
  key: string;
  isDefault: boolean;
}

function newEntry<Body extends { default: true }>(
  kind: string,
  { default: isDefault, ...details }: Body,
) {
  return { ...details, key: newKey(kind), isDefault };
}

function addEntry<Of extends Entry>(entries: Of[], added: Of): void {
  if (entries.some(entry => isDeepStrictEqual(readDetails(entry), readDetails(added)))) {
    throw new Mistake(400, 'The member has this entry already.');
  }
  entries.push(added);
  makeDefault(entries, added);
}

const readDetails = ({ key: _key, isDefault: _isDefault, ...details }: Entry) => details;

function changeEntry(
  entries: readonly Entry[],
  key: string,
  { default: isDefault, ...change }: { default: true },
): void {
  const entry = found(
    entries.find(it => it.key === key),
    'Entry',
  );
  Object.assign(entry, change, { isDefault });
  makeDefault(entries, entry);
}
