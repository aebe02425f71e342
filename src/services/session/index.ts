export type { UserToken } from './accessTokens';
export { changeCredentials, CredentialsUnchanged } from './changeCredentials';
export { forgetReads } from './forgetReads';
export { forgetCredentials } from './keptCredentials';
export {
  forgetSentMoney,
  isMoneyLost,
  isMoneyOnItsWay,
  keepSentMoney,
  listSentMoney,
  sentMoneyChanges,
} from './sentMoney';
export {
  dropSession,
  getCachedUserToken,
  getNewUserToken,
  isSessionInDoubt,
  keepForBoarding,
  signInUser,
  signOutUser,
  startSession,
  travellerTokens,
} from './session';
export { countTravellers, travellerChanges } from './traveller';
export { unregisterDevice } from './unregisterDevice';
