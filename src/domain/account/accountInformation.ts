import { type Language, NavitairePhoneType } from '@/model/enumerations';
import type { NavitaireUser } from '@/model/records';
import { getPreferredCultureCode, isEmailValid } from '@/model/validation';

import { getLoyaltyUser } from './authentication';
import {
  createNavitaireUserPhoneNumber,
  fetchNavitaireUser,
  patchNavitaireUser,
  patchNavitaireUserByUserKey,
  patchNavitaireUserEmail,
  patchNavitaireUserPhoneNumber,
} from './memberSession';
import { EmailTaken } from './signUp';
import { createTravellerGuard, type TravellerGuard } from './travellerGuard';

/** The parts of the profile that members change in one form. */
export interface AccountInformation {
  middleName: string;
  email: string;
  phoneType: NavitairePhoneType;
  phoneNumber: string;
  /** Such as "1990-05-02T00:00:00". */
  dateOfBirth?: string;
  preferredLanguage?: Language;
}

const FIELDS = [
  'middleName',
  'email',
  'phoneType',
  'phoneNumber',
  'dateOfBirth',
  'preferredLanguage',
] as const;

export const getAccountInformation = (user: NavitaireUser | undefined): AccountInformation => ({
  middleName: user?.middleName ?? '',
  email: user?.email?.address ?? '',
  phoneType: user?.phone?.type ?? NavitairePhoneType.Mobile,
  phoneNumber: user?.phone?.number ?? '',
  dateOfBirth: user?.details?.dateOfBirth || undefined,
  preferredLanguage: user?.details?.preferredLanguage,
});

export function listInformationChanges(
  known: AccountInformation,
  entered: AccountInformation,
): Partial<AccountInformation> {
  const changed = FIELDS.filter(field => known[field] !== entered[field]);
  return Object.fromEntries(changed.map(field => [field, entered[field]]));
}

/**
 * Changes only what differs from the airline's profile, so it can be called again after a failure. If the new e-mail address
 * belongs to another member, throws `EmailTaken` and changes nothing.
 */
export async function saveAccountInformation(changes: Partial<AccountInformation>): Promise<void> {
  const guard = createTravellerGuard();
  const member = await guard(fetchNavitaireUser());
  const current = getAccountInformation(member);
  const wanted = { ...current, ...changes };
  const rest = listInformationChanges(current, wanted);
  if (Object.keys(rest).length === 0) return;
  const isNew = (...fields: (keyof AccountInformation)[]) => fields.some(field => field in rest);

  const keys = isNew('email') ? await guard(findKeysForNewEmail(member, wanted.email)) : undefined;
  if (isNew('middleName', 'dateOfBirth', 'preferredLanguage')) await guard(savePerson(wanted));
  if (keys) await saveEmail(keys, wanted.email, guard);
  if (isNew('phoneType', 'phoneNumber')) await guard(savePhoneNumber(member, wanted));
  await guard(fetchNavitaireUser());
}

const savePerson = ({ middleName, dateOfBirth, preferredLanguage }: AccountInformation) =>
  patchNavitaireUser({
    name: { middle: middleName },
    details: { dateOfBirth, preferredCultureCode: getPreferredCultureCode(preferredLanguage) },
  });

interface EmailKeys {
  emailKey: string;
  userKey: string;
  /** The name to sign in with: an e-mail address or the member number. */
  username: string;
}

async function findKeysForNewEmail(member: NavitaireUser, address: string): Promise<EmailKeys> {
  const [user, holder] = await Promise.all([
    getLoyaltyUser(member.customerNumber ?? ''),
    getLoyaltyUser(address),
  ]);
  const emailKey = member.email?.key;
  if (!user || !emailKey) throw new Error('The e-mail address cannot be changed');
  if (holder && holder.userKey !== user.userKey) throw new EmailTaken();
  return { ...user, emailKey };
}

/**
 * Changes the user name before the profile's e-mail address. If either change fails, the profile still has the old address. So the
 * next press finds the difference and continues.
 */
async function saveEmail(
  { emailKey, userKey, username }: EmailKeys,
  address: string,
  guard: TravellerGuard,
) {
  if (isEmailValid(username) && username !== address) {
    await guard(patchNavitaireUserByUserKey({ userKey, body: { username: address } }));
  }
  await guard(patchNavitaireUserEmail({ path: emailKey, body: { email: address, default: true } }));
}

function savePhoneNumber({ phone }: NavitaireUser, { phoneType, phoneNumber }: AccountInformation) {
  const body = { type: phoneType, number: phoneNumber, default: true } as const;
  return phone?.key
    ? patchNavitaireUserPhoneNumber({ path: phone.key, body })
    : createNavitaireUserPhoneNumber(body);
}
