export { fetchAirports, getAirports, useAirports } from './airports';
export { getMarkets } from './markets';
export { getTimeZone } from './stations';
