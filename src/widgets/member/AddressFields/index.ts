export { AddressFields } from './AddressFields';
export { useAddressForm } from './useAddressForm';
