export { findAddressErrors, hasProvinces } from './addressForm';
export {
  completeAddress,
  type EnteredAddress,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  getUserFormattedFullAddress,
  getChangedAddressFields,
  getSignUpAddress,
} from './memberAddresses';
export { getCountryList, getCountryName, getProvinceList, getProvinceName } from './places';
