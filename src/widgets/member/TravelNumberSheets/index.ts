export { KnownTravellerSheet, RedressNumberSheet } from './TravelNumberSheets';
