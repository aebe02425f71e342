export type { UserToken } from './accessTokens';
export { changeCredentials, CredentialsUnchanged } from './changeCredentials';
export { getClearReadsActions } from './clearReadsActions';
export {
  configureSession,
  dropSession,
  getCachedUserToken,
  getNewUserToken,
  isSessionInDoubt,
  provideTripsToBoard,
  signInUser,
  signOutUser,
  travellerTokens,
} from './session';
export { clearLeftoverCredentials } from './storedCredentials';
export {
  deleteTransferRecord,
  getTransferRecords,
  hasLostTransfer,
  hasPendingTransfer,
  storeTransferRecord,
  transferRecordChanges,
} from './transferRecords';
export { getTravellerId, travellerChanges } from './traveller';
export { unregisterDevice } from './unregisterDevice';
