import { completeAddress, getSignUpAddress } from '@/model/addresses';
import { NavitaireApiError } from '@/model/errors';
import { AGENT_NAME_EXISTS, EXISTING_EMAIL_ERROR } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';

import { loadIfPossible, loadInBackground } from '../common/loads';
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

/** The account of an unfinished sign-up. After a failure, the next press continues with it. */
interface PendingAccount {
  /**
   * - `asked`: the account was requested, and it is unknown whether it exists.
   * - `created`: the account exists.
   * - `credited`: the member was signed in, and the welcome points have been requested.
   */
  stage: 'asked' | 'created' | 'credited';
  /** The e-mail address as it was sent, or the member number once the welcome points are requested. */
  name: string;
  /**
   * The passwords that the account may have. There are several if the traveller has entered another one between two presses.
   * There are none while the first request is pending, and after `endSignUp`.
   */
  passwords: Set<string>;
}

let pendingAccount: PendingAccount | undefined;

const hasAddress = ({ name }: PendingAccount, email: string) =>
  name.toLowerCase() === email.toLowerCase();

/** Whether the address may belong to the traveller's own unfinished account. If so, do not report it as taken. */
export const isEmailOfNewAccount = (email: string): boolean =>
  pendingAccount !== undefined &&
  (pendingAccount.stage === 'credited' || hasAddress(pendingAccount, email));

/**
 * Call this when the sign-up screens close. It deletes the entered passwords. Until the welcome points are requested, it keeps
 * the address: a lost connection also closes the screens, and a traveller who then signs up again must get the same account.
 */
export function endSignUp() {
  if (!pendingAccount) return;
  const { stage, name } = pendingAccount;
  pendingAccount =
    stage === 'credited' ? undefined : { stage: 'asked', name, passwords: new Set() };
}

/**
 * Creates the account and signs the member in. After a failure, it can be called again, even with changed entries, and
 * continues where it stopped. Throws `EmailTaken` if the address belongs to another member.
 */
export async function joinQuilora(entered: CompleteSignUp) {
  const isFirstPress = !pendingAccount;
  const { account, member } = await signInNewMember(entered);
  const { firstName, customerNumber, email } = member;
  if (!firstName || !customerNumber || !email?.address) throw new Error('The profile has gaps');

  if (account.stage !== 'credited') {
    account.stage = 'credited';
    account.name = customerNumber;
    await applyBonusCodeToNewUser(customerNumber);
  }
  const usernameRequest = loadIfPossible(replaceUsernameWithNumber(customerNumber), undefined);
  if (!isFirstPress) {
    await usernameRequest;
    await saveNewerEntries(account, member, entered);
  }
  pendingAccount = undefined;
  loadInBackground(fetchNavitaireUser()); // now with the welcome points
  return {
    firstName,
    quiloraNumber: customerNumber,
    email: isFirstPress ? email.address : entered.email,
    formerName: isFirstPress ? undefined : findFormerName(member, entered),
  };
}

async function signInNewMember(entered: CompleteSignUp) {
  // If it is unknown whether an earlier press has created an account with this address, request the account again.
  const isRequestedAgain =
    pendingAccount?.stage === 'asked' && hasAddress(pendingAccount, entered.email);
  // Unless the account has to be requested again, continue with the account of an earlier press, if there is one. A second account
  // would leave the first one unused. If the traveller has entered another address since, `saveNewerEntries` saves it.
  const earlier = pendingAccount && !isRequestedAgain ? await signIn(pendingAccount) : undefined;
  const signedIn = earlier ?? (await signIn(await createAccount(entered)));
  if (!signedIn) throw new EmailTaken();
  return signedIn;
}

async function createAccount(entered: CompleteSignUp): Promise<PendingAccount> {
  const { email, password } = entered;
  // `endSignUp` has deleted the account's password. The traveller may have entered it again.
  if (pendingAccount?.passwords.size === 0) pendingAccount.passwords.add(password);
  const account = (pendingAccount ??= { stage: 'asked', name: email, passwords: new Set() });
  try {
    await createNavitaireUser(entered);
  } catch (failure) {
    // An earlier press may have created this account. `signIn` finds out.
    if (isEmailTakenError(failure)) return account;
    account.passwords.add(password);
    throw failure;
  }
  account.stage = 'created';
  account.name = email;
  account.passwords = new Set([password]);
  return account;
}

const isEmailTakenError = (failure: unknown) =>
  failure instanceof NavitaireApiError &&
  (failure.code === AGENT_NAME_EXISTS || failure.code === EXISTING_EMAIL_ERROR);

/**
 * Signs in to the pending account. If it is unknown whether the account exists, and the airline accepts none of its passwords,
 * forgets it and resolves to undefined.
 */
async function signIn(account: PendingAccount) {
  const { stage, name, passwords } = account;
  for (const password of passwords) {
    // Once credited, the account's user name is either the e-mail address or the member number. `authenticateUser` looks it up.
    const member = await (stage === 'credited'
      ? authenticateUser(name, password)
      : signInMember({ username: name, password }));
    if (member) {
      if (stage === 'asked') account.stage = 'created';
      account.passwords = new Set([password]);
      return { account, member };
    }
    // The airline locks accounts after repeated wrong passwords. So forget the refused password, unless it is the only one left.
    if (passwords.size > 1) passwords.delete(password);
  }
  if (stage !== 'asked') throw new Error('The airline refuses the new account');
  pendingAccount = undefined;
  return undefined;
}

/**
 * Saves what the traveller has changed since an earlier press created the account. First name, last name and gender cannot be
 * changed.
 */
async function saveNewerEntries(
  account: PendingAccount,
  member: NavitaireUser,
  entered: CompleteSignUp,
): Promise<void> {
  await saveNewerPassword(account, entered.password);
  await saveAccountInformation({ ...entered, middleName: entered.middleName ?? '' });
  await saveUserAddress(member.addresses, completeAddress(getSignUpAddress(entered)));
}

async function saveNewerPassword(account: PendingAccount, entered: string): Promise<void> {
  const [current = ''] = account.passwords; // the one that `signIn` has just used
  if (current === entered) return;
  account.passwords.add(entered);
  await changeNavitaireUserPassword(current, entered);
  account.passwords.delete(current);
}

/** The member's name in the account, if the traveller has entered another one since. Only the airline can change it. */
function findFormerName(member: NavitaireUser, entered: CompleteSignUp): string | undefined {
  const current = joinName(member);
  return current.toLowerCase() === joinName(entered).toLowerCase() ? undefined : current;
}

const joinName = ({ firstName, lastName = '' }: Pick<CompleteSignUp, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`;

/** Makes the member number the user name, instead of the e-mail address. */
async function replaceUsernameWithNumber(customerNumber: string): Promise<void> {
  const user = await getLoyaltyUser(customerNumber);
  if (!user || user.username === customerNumber) return;
  await patchNavitaireUserByUserKey({
    userKey: user.userKey,
    body: { username: customerNumber },
  });
}
