export type { UserToken } from './accessTokens';
export { forgetReads } from './forgetReads';
export {
  forgetCredentials,
  getCachedUserToken,
  getNewUserToken,
  signInUser,
  signOutUser,
  startSession,
  travellerTokens,
  updateCredentials,
} from './session';
export { unregisterDevice } from './unregisterDevice';
