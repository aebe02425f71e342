export { changeFlights, requireValidFlightChange } from './changeFlights';
export { loadOfferDetails } from './offerDetails';
export { loadDayOfFlights, loadLowFares } from './flightOffers';
export {
  getDirection,
  isReturnFlight,
  leaveChangeFlight,
  openChangeFlight,
} from './openChangeFlight';
export { openFlightResults } from './openFlightResults';
export { openSelectedFlights } from './openSelectedFlights';
export { getNewSeatsTotal } from './selectedFlights';
export { isNewFlightMissing } from './neighbouringFlights';
