export {
  type AccountInformation,
  listInformationChanges,
  getAccountInformation,
  saveAccountInformation,
} from './accountInformation';
export { fetchNavitaireUserAddresses, saveUserAddress } from './addresses';
export {
  authenticateUser,
  checkEmailOrPhoneNumberExists,
  openSession,
  prefetchLoyaltyToken,
  signOut,
} from './authentication';
export { endSignUp, isEmailOfNewAccount, joinQuilora } from './joinQuilora';
export {
  changeNavitaireUserPassword,
  createNavitaireUserPhoneNumber,
  fetchNavitaireUser,
  loadSessionUser,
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
  getTravelIdentification,
  type TravelIdentification,
} from './travelIdentification';
