export { getPassengerBags } from './passengerBags';
