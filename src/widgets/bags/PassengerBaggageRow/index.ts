export { PassengerBaggageRow } from './PassengerBaggageRow';
