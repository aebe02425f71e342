export { PassengerBaggageCheckbox } from './PassengerBaggageCheckbox';
