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
  getLoyaltyUser,
  openSession,
  signOut,
} from './authentication';
export { applyBonusCodeToNewUser } from './bonusCode';
export { endJoining, isJoiningWith, joinQuilora } from './joinQuilora';
export {
  changeNavitaireUserPassword,
  createNavitaireUserPhoneNumber,
  fetchNavitaireUser,
  getRenewedUser,
  getSessionUser,
  patchNavitaireUser,
  patchNavitaireUserByUserKey,
  patchNavitaireUserEmail,
  patchNavitaireUserPhoneNumber,
  type SessionUser,
  useSession,
} from './memberSession';
export { saveTravelIdentification } from './saveTravelIdentification';
export { createNavitaireUser, EmailTaken } from './signUp';
export {
  createTravelDocument,
  deleteTravelDocument,
  fetchTravelDocuments,
  updateTravelDocument,
  useTravelDocuments,
} from './memberTravelDocuments';
export {
  findTravelIdentificationErrors,
  hasExpired,
  readTravelIdentification,
  type TravelIdentification,
} from './travelIdentification';
