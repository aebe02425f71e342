export { findAddressErrors, hasProvinces } from './addressForm';
export {
  type EnteredAddress,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  getUserFormattedFullAddress,
  listAddressChanges,
} from './memberAddresses';
export { getCountryList, getCountryName, getProvinceList, getProvinceName } from './places';
