export type { UserToken } from './accessTokens';
export { changeCredentials, CredentialsUnchanged } from './changeCredentials';
export { getClearReadsActions } from './clearReadsActions';
export { clearLeftoverCredentials } from './storedCredentials';
export {
  deleteTransferRecord,
  hasLostTransfer,
  hasPendingTransfer,
  storeTransferRecord,
  getTransferRecords,
  transferRecordChanges,
} from './transferRecords';
export {
  dropSession,
  getCachedUserToken,
  getNewUserToken,
  isSessionInDoubt,
  provideTripsToBoard,
  signInUser,
  signOutUser,
  configureSession,
  travellerTokens,
} from './session';
export { getTravellerId, travellerChanges } from './traveller';
export { unregisterDevice } from './unregisterDevice';
