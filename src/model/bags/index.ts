export { getPassengerBags, hasTierWithCarryOn } from './passengerBags';
