import { NavitaireApiError } from '@/model/errors';
import { AGENT_NAME_EXISTS, EXISTING_EMAIL_ERROR } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';

import { loadBehind, loadIfPossible } from '../common/loads';
import { saveAccountInformation } from './accountInformation';
import { saveUserAddress } from './addresses';
import { authenticateUser, getLoyaltyUser, signInMember } from './authentication';
import { applyBonusCodeToNewUser } from './bonusCode';
import {
  changeNavitaireUserPassword,
  fetchNavitaireUser,
  patchNavitaireUserByUserKey,
} from './memberSession';
import { type CompleteSignUp, createNavitaireUser, EmailTaken } from './signUp';

/** The account that the airline was asked to create, until somebody is welcomed to it. */
interface BegunAccount {
  /** As it was sent: it is also the name to sign in with. */
  email: string;
  /** False when the answer was lost: then there may or may not be an account. */
  isCreated: boolean;
  /** The account has one of these: between two presses, somebody can go back and choose another one. */
  passwords: Set<string>;
  /** Known once somebody was signed in. By then the welcome points have been asked for, too. */
  customerNumber?: string;
}

let begun: BegunAccount | undefined;

const hasAddress = (account: BegunAccount, email: string) =>
  account.email.toLowerCase() === email.toLowerCase();

/** Whether the address may be that of the account which an earlier press has begun. Then it is not taken. */
export const isJoiningWith = (email: string): boolean =>
  begun !== undefined && (begun.customerNumber !== undefined || hasAddress(begun, email));

/**
 * Call it when the steps of joining close: passwords are forgotten. The address is not, since a lost connection leads out
 * of the steps, and whoever then joins again shall get the same account.
 */
export function endJoining() {
  if (!begun) return;
  const { email, customerNumber } = begun;
  begun = customerNumber ? undefined : { email, isCreated: false, passwords: new Set() };
}

/**
 * Creates the account and signs in. After a failure it can be called again, also with other entries: it goes on where it
 * stopped. Fails with `EmailTaken` when the address is somebody else's.
 */
export async function joinQuilora(entered: CompleteSignUp) {
  const isFirstPress = !begun;
  const { account, member } = await signInNewMember(entered);
  const { firstName, customerNumber, email } = member;
  if (!firstName || !customerNumber || !email?.address) throw new Error('The profile has gaps');

  if (!account.customerNumber) {
    account.customerNumber = customerNumber;
    await applyBonusCodeToNewUser(customerNumber);
  }
  const naming = loadIfPossible(signInByNumber(customerNumber), undefined);
  if (!isFirstPress) {
    await naming;
    await saveNewerEntries(account, member, entered);
  }
  begun = undefined;
  loadBehind(fetchNavitaireUser()); // with the bonus
  return {
    firstName,
    quiloraNumber: customerNumber,
    email: isFirstPress ? email.address : entered.email,
    formerName: isFirstPress ? undefined : findFormerName(member, entered),
  };
}

async function signInNewMember(entered: CompleteSignUp) {
  if (begun && !hasAddress(begun, entered.email)) {
    // If there is an account, it gets the new address afterwards. A second one would leave it without an owner.
    const account = begun;
    const member = await signIn(account);
    if (member) return { account, member };
  }
  const account = await createAccount(entered);
  const member = await signIn(account);
  if (!member) throw new EmailTaken();
  return { account, member };
}

async function createAccount(entered: CompleteSignUp): Promise<BegunAccount> {
  const { email, password } = entered;
  if (begun?.isCreated) return begun;
  // `endJoining` has forgotten the password. The one entered now may be the same.
  if (begun?.passwords.size === 0) begun.passwords.add(password);
  const account = (begun ??= { email, isCreated: false, passwords: new Set() });
  try {
    await createNavitaireUser(entered);
  } catch (failure) {
    // An earlier press may have created it: signing in tells.
    if (isTaken(failure)) return account;
    account.passwords.add(password);
    throw failure;
  }
  return Object.assign(account, { email, isCreated: true, passwords: new Set([password]) });
}

const isTaken = (failure: unknown) =>
  failure instanceof NavitaireApiError &&
  (failure.code === AGENT_NAME_EXISTS || failure.code === EXISTING_EMAIL_ERROR);

/** Answers with nobody if the account is not there, or somebody else's. Then it is forgotten. */
async function signIn(account: BegunAccount): Promise<NavitaireUser | undefined> {
  const { email, customerNumber } = account;
  for (const password of account.passwords) {
    const member = await (customerNumber
      ? authenticateUser(customerNumber, password)
      : signInMember({ username: email, password }));
    if (member) {
      Object.assign(account, { isCreated: true, passwords: new Set([password]) });
      return member;
    }
    // The airline locks an account to which the same wrong password is sent again and again.
    if (account.passwords.size > 1) account.passwords.delete(password);
  }
  if (account.isCreated) throw new Error('The airline refuses the new account');
  begun = undefined;
  return undefined;
}

/** The account was created with what stood in the form at an earlier press. Names and gender cannot be changed. */
async function saveNewerEntries(
  account: BegunAccount,
  member: NavitaireUser,
  entered: CompleteSignUp,
): Promise<void> {
  await saveNewerPassword(account, entered.password);
  const {
    email,
    middleName = '',
    phoneNumber,
    phoneType,
    dateOfBirth,
    preferredLanguage,
  } = entered;
  await saveAccountInformation({
    email,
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

async function saveNewerPassword(account: BegunAccount, entered: string): Promise<void> {
  const [held = ''] = account.passwords; // the one that has just signed in
  if (held === entered) return;
  account.passwords.add(entered);
  await changeNavitaireUserPassword(held, entered);
  account.passwords.delete(held);
}

/** The account's name, if another one was entered since it was created. Only the airline can change it. */
function findFormerName(member: NavitaireUser, entered: CompleteSignUp): string | undefined {
  const [held, wanted] = [member, entered].map(it => `${it.firstName} ${it.lastName ?? ''}`);
  return held?.toLowerCase() === wanted?.toLowerCase() ? undefined : held;
}

/** From now on the user name is the member number. If that fails, it stays the e-mail address. */
async function signInByNumber(customerNumber: string): Promise<void> {
  const user = await getLoyaltyUser(customerNumber, true);
  if (!user || user.username === customerNumber) return;
  await patchNavitaireUserByUserKey({
    userKey: user.userKey,
    body: { username: customerNumber },
  });
}
