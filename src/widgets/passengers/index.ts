export { PassengerDetailsBar } from './PassengerDetailsBar';
