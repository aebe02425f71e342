export {
  createUserAddress,
  fetchNavitaireUserAddresses,
  patchUserAddress,
  useAddresses,
} from './addresses';
export {
  authenticateUser,
  checkEmailOrPhoneNumberExists,
  getLoyaltyUser,
  openSession,
  signOut,
} from './authentication';
export { applyBonusCodeToNewUser } from './bonusCode';
export {
  changeNavitaireUserPassword,
  createNavitaireUserPhoneNumber,
  fetchNavitaireUser,
  getRenewedUser,
  patchNavitaireUser,
  patchNavitaireUserByUserKey,
  patchNavitaireUserEmail,
  patchNavitaireUserPhoneNumber,
  type SessionUser,
  useSession,
} from './memberSession';
export { createNavitaireUser } from './signUp';
export {
  createTravelDocument,
  deleteTravelDocument,
  fetchTravelDocuments,
  updateTravelDocument,
  useTravelDocuments,
} from './memberTravelDocuments';
export { useAddressForm } from './useAddressForm';
