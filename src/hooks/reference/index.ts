export { fetchAirports, getAirports, useAirports } from './airports';
export { getMarkets } from './markets';
export { retrievePassengerTypesStatelessAsync } from './passengerTypes';
export { fetchStation, fetchTimeZone, getTimeZone } from './stations';
