export { PassengerDetailsScreen } from './PassengerDetailsScreen';
