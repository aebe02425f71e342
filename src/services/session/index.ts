export type { UserToken } from './accessTokens';
export {
  forgetCredentials,
  getCachedUserToken,
  getNewUserToken,
  signInUser,
  signOutUser,
  signOutUserAndGetAnonymousToken,
  startSession,
  travellerTokens,
  updateCredentials,
} from './session';
export { unregisterDevice } from './unregisterDevice';
