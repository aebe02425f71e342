export { getBagOffer } from './bagOffers';
export { getPassengerBags, hasTierWithCarryOn } from './passengerBags';
