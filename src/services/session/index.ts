export type { UserToken } from './accessTokens';
export { forgetReads } from './forgetReads';
export {
  changeCredentials,
  CredentialsUnchanged,
  dropSession,
  forgetCredentials,
  getCachedUserToken,
  getNewUserToken,
  signInUser,
  signOutUser,
  startSession,
  travellerTokens,
} from './session';
export { forgetSentMoney, isMoneyOnItsWay, keepSentMoney, listSentMoney } from './sentMoney';
export { unregisterDevice } from './unregisterDevice';
