export { findAddressErrors, hasProvinces } from './addressForm';
export {
  completeAddress,
  type EnteredAddress,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  getUserFormattedFullAddress,
  listAddressChanges,
  readSignUpAddress,
} from './memberAddresses';
export { getCountryList, getCountryName, getProvinceList, getProvinceName } from './places';
