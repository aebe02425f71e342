export {
  type AddressForm,
  type AddressFormErrors,
  findAddressErrors,
  hasProvinces,
} from './addressForm';
export {
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  getUserFormattedFullAddress,
} from './memberAddresses';
export {
  getCountryList,
  getCountryName,
  getLocationName,
  getProvinceList,
  getProvinceName,
} from './places';
