export { MyAccountAddAddressScreen } from './MyAccountAddAddressScreen';
