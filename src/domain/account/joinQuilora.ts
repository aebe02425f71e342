import { completeAddress, getSignUpAddress } from '@/model/addresses';
import { NavitaireApiError } from '@/model/errors';
import { AGENT_NAME_EXISTS, EXISTING_EMAIL_ERROR } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';

import { loadInBackground, loadIfPossible } from '../common/loads';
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

/** The account that an earlier press has begun, until somebody is welcomed to it. */
interface PendingAccount {
  /**
   * - `asked`: the airline has not answered, so there may or may not be one.
   * - `created`: there is one.
   * - `credited`: somebody was signed in to it, and its welcome points have been asked for.
   */
  stage: 'asked' | 'created' | 'credited';
  /** What to sign in with: the address as it was sent, or the member number once the points are asked for. */
  name: string;
  /** The account has one of these: between two presses, somebody can go back and choose another one. */
  passwords: Set<string>;
}

let pendingAccount: PendingAccount | undefined;

const hasAddress = ({ name }: PendingAccount, email: string) =>
  name.toLowerCase() === email.toLowerCase();

/** Whether the address may be that of the account which an earlier press has begun. Then it is not taken. */
export const isEmailOfNewAccount = (email: string): boolean =>
  pendingAccount !== undefined &&
  (pendingAccount.stage === 'credited' || hasAddress(pendingAccount, email));

/**
 * Call it when the steps of joining close: passwords are forgotten. The address is not, since a lost connection leads out
 * of the steps, and whoever then joins again shall get the same account.
 */
export function endSignUp() {
  if (!pendingAccount) return;
  const { stage, name } = pendingAccount;
  pendingAccount =
    stage === 'credited' ? undefined : { stage: 'asked', name, passwords: new Set() };
}

/**
 * Creates the account and signs in. After a failure it can be called again, also with other entries: it goes on where it
 * stopped. Fails with `EmailTaken` when the address is somebody else's.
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
  loadInBackground(fetchNavitaireUser()); // with the bonus
  return {
    firstName,
    quiloraNumber: customerNumber,
    email: isFirstPress ? email.address : entered.email,
    formerName: isFirstPress ? undefined : findFormerName(member, entered),
  };
}

async function signInNewMember(entered: CompleteSignUp) {
  // Asked for an account with the same address again, the airline tells whether there is one.
  const isRequestedAgain =
    pendingAccount?.stage === 'asked' && hasAddress(pendingAccount, entered.email);
  // An account with another address gets the new one afterwards. A second account would leave it without an owner.
  const earlier = pendingAccount && !isRequestedAgain ? await signIn(pendingAccount) : undefined;
  const signedIn = earlier ?? (await signIn(await createAccount(entered)));
  if (!signedIn) throw new EmailTaken();
  return signedIn;
}

async function createAccount(entered: CompleteSignUp): Promise<PendingAccount> {
  const { email, password } = entered;
  // `endSignUp` has forgotten the password. The one entered now may be the same.
  if (pendingAccount?.passwords.size === 0) pendingAccount.passwords.add(password);
  const account = (pendingAccount ??= { stage: 'asked', name: email, passwords: new Set() });
  try {
    await createNavitaireUser(entered);
  } catch (failure) {
    // An earlier press may have created it: signing in tells.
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

/** Answers with nobody if the account is not there, or somebody else's. Then it is forgotten. */
async function signIn(account: PendingAccount) {
  const { stage, name, passwords } = account;
  for (const password of passwords) {
    // Once credited, the account may have got its number as user name: the airline is asked which one holds.
    const member = await (stage === 'credited'
      ? authenticateUser(name, password)
      : signInMember({ username: name, password }));
    if (member) {
      if (stage === 'asked') account.stage = 'created';
      account.passwords = new Set([password]);
      return { account, member };
    }
    // The airline locks an account to which the same wrong password is sent again and again.
    if (passwords.size > 1) passwords.delete(password);
  }
  if (stage !== 'asked') throw new Error('The airline refuses the new account');
  pendingAccount = undefined;
  return undefined;
}

/** The account was created with what stood in the form at an earlier press. Names and gender cannot be changed. */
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
  const [current = ''] = account.passwords; // the one that has just signed in
  if (current === entered) return;
  account.passwords.add(entered);
  await changeNavitaireUserPassword(current, entered);
  account.passwords.delete(current);
}

/** The account's name, if another one was entered since it was created. Only the airline can change it. */
function findFormerName(member: NavitaireUser, entered: CompleteSignUp): string | undefined {
  const current = joinName(member);
  return current.toLowerCase() === joinName(entered).toLowerCase() ? undefined : current;
}

const joinName = ({ firstName, lastName = '' }: Pick<CompleteSignUp, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`;

/** From now on the user name is the member number. If that fails, it stays the e-mail address. */
async function replaceUsernameWithNumber(customerNumber: string): Promise<void> {
  const user = await getLoyaltyUser(customerNumber);
  if (!user || user.username === customerNumber) return;
  await patchNavitaireUserByUserKey({
    userKey: user.userKey,
    body: { username: customerNumber },
  });
}
