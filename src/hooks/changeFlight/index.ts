export { changeFlights } from './changeFlights';
export { loadOfferDetails } from './offerDetails';
export { getDaysToChoose, loadDayOfFlights, loadLowFares } from './flightOffers';
export { getDirection, leaveChangeFlight, openChangeFlight } from './openChangeFlight';
export { isFlightWanted, openFlightResults } from './openFlightResults';
export { openSelectedFlights } from './openSelectedFlights';
export { getNewSeatsTotal } from './selectedFlights';
