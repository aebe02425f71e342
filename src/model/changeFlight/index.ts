export { convertLowFareAvailabilityToCalendarFare } from './calendarFares';
export { hasNewChangeFee } from './changeFees';
export { type CurrentFlight, getCurrentFlight } from './currentFlight';
export { createAvailableFlights } from './dayOfFlights';
