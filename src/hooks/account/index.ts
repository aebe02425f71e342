export {
  type AccountInformation,
  listInformationChanges,
  readAccountInformation,
  saveAccountInformation,
} from './accountInformation';
export { fetchNavitaireUserAddresses, saveUserAddress } from './addresses';
export {
  authenticateUser,
  checkEmailOrPhoneNumberExists,
  openSession,
  prepareAuthentication,
  signOut,
} from './authentication';
export { endJoining, isJoiningWith, joinQuilora } from './joinQuilora';
export {
  changeNavitaireUserPassword,
  createNavitaireUserPhoneNumber,
  fetchNavitaireUser,
  getRenewedUser,
  getSessionUser,
  type SessionUser,
  useSession,
} from './memberSession';
export { saveTravelIdentification } from './saveTravelIdentification';
export { EmailTaken } from './signUp';
export { fetchTravelDocuments } from './memberTravelDocuments';
export {
  findTravelIdentificationErrors,
  hasExpired,
  readTravelIdentification,
  type TravelIdentification,
} from './travelIdentification';
