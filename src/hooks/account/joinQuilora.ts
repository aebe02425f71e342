import { NavitaireApiError } from '@/model/errors';
import { AGENT_NAME_EXISTS, EXISTING_EMAIL_ERROR } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';

import { loadBehind, loadIfPossible } from '../common/loads';
import { saveAccountInformation } from './accountInformation';
import { saveUserAddress } from './addresses';
import { getLoyaltyUser, signInMember } from './authentication';
import { applyBonusCodeToNewUser } from './bonusCode';
import {
  changeNavitaireUserPassword,
  fetchNavitaireUser,
  patchNavitaireUserByUserKey,
} from './memberSession';
import { type CompleteSignUp, createNavitaireUser, EmailTaken } from './signUp';

/** An account that the airline was asked to create for somebody who is still joining. */
interface RequestedAccount {
  /** Otherwise nobody knows: an answer was lost. */
  isCreated: boolean;
  /** Those that it may have. Between two presses, somebody can go back and choose another one. */
  passwords: Set<string>;
}

/** By e-mail address. */
const requestedAccounts = new Map<string, RequestedAccount>();

/** Whether an earlier press may have created the account that has this address. Then it is not taken. */
export const isJoiningWith = (email: string): boolean => requestedAccounts.has(email);

/** Call it when the steps of joining close: what is remembered between two presses holds passwords. */
export const endJoining = () => requestedAccounts.clear();

/**
 * Creates the account and signs in. After a failure it can be called again, also with other entries: it goes on where it
 * stopped. Fails with `EmailTaken` when the address is somebody else's.
 */
export async function joinQuilora(entered: CompleteSignUp) {
  const isFirstPress = !isJoiningWith(entered.email);
  const account = await createAccount(entered);
  const member = await signInNewMember(entered, account);
  if (!isFirstPress) await saveNewerEntries(member, entered);
  const { firstName, customerNumber, email } = member;
  if (!firstName || !customerNumber || !email?.address) throw new Error('The profile has gaps');
  endJoining();

  await applyBonusCodeToNewUser(customerNumber);
  loadBehind(fetchNavitaireUser()); // with the bonus
  void loadIfPossible(signInByNumber(entered.email, customerNumber), undefined);
  return { firstName, quiloraNumber: customerNumber, email: email.address };
}

async function createAccount(entered: CompleteSignUp): Promise<RequestedAccount> {
  const { email, password } = entered;
  const account = requestedAccounts.get(email) ?? { isCreated: false, passwords: new Set() };
  if (account.isCreated) return account;
  requestedAccounts.set(email, account);
  try {
    await createNavitaireUser(entered);
  } catch (failure) {
    // Perhaps by an earlier press: signing in tells.
    if (isTaken(failure)) return account;
    account.passwords.add(password);
    throw failure;
  }
  account.isCreated = true;
  account.passwords = new Set([password]);
  return account;
}

const isTaken = (failure: unknown) =>
  failure instanceof NavitaireApiError &&
  (failure.code === AGENT_NAME_EXISTS || failure.code === EXISTING_EMAIL_ERROR);

async function signInNewMember(
  { email, password }: CompleteSignUp,
  { isCreated, passwords }: RequestedAccount,
): Promise<NavitaireUser> {
  for (const sent of passwords) {
    const member = await signInMember({ username: email, password: sent });
    if (!member) continue;
    if (sent !== password) {
      passwords.add(password);
      await changeNavitaireUserPassword(sent, password);
    }
    return member;
  }
  if (isCreated) throw new Error('The airline refuses the new account');
  requestedAccounts.delete(email);
  throw new EmailTaken();
}

/** The account was created with what stood in the form at an earlier press. Names and gender cannot be changed. */
async function saveNewerEntries(member: NavitaireUser, entered: CompleteSignUp): Promise<void> {
  const { middleName = '', phoneNumber, phoneType, dateOfBirth, preferredLanguage } = entered;
  await saveAccountInformation({
    middleName,
    phoneNumber,
    phoneType,
    dateOfBirth,
    preferredLanguage,
  });
  await saveUserAddress(member.addresses, {
    lineOne: entered.streetAddress ?? '',
    lineTwo: entered.addressLine2 ?? '',
    city: entered.city ?? '',
    countryCode: entered.country ?? '',
    provinceState: entered.province ?? '',
    postalCode: entered.postalCode ?? '',
  });
}

/** From now on the user name is the member number. If that fails, it stays the e-mail address. */
async function signInByNumber(email: string, customerNumber: string): Promise<void> {
  const user = await getLoyaltyUser(email);
  if (!user) return;
  await patchNavitaireUserByUserKey({
    userKey: user.userKey,
    body: { username: customerNumber },
  });
}
