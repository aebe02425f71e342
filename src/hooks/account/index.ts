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
  updateKeychainUsername,
} from './authentication';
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
} from './session';
export { createNavitaireUser, type SignUpAccountInformation } from './signUp';
export {
  createTravelDocument,
  deleteTravelDocument,
  fetchTravelDocuments,
  updateTravelDocument,
  useTravelDocuments,
} from './travelDocuments';
export { useAddressForm } from './useAddressForm';
