export { findAddressErrors, hasProvinces } from './addressForm';
export {
  completeAddress,
  type EnteredAddress,
  getChangedAddressFields,
  getSignUpAddress,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  getUserFormattedFullAddress,
} from './memberAddresses';
export { getCountryList, getCountryName, getProvinceList, getProvinceName } from './places';
