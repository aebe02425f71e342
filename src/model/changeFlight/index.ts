export { convertLowFareAvailabilityToCalendarFare } from './calendarFares';
export { type CurrentFlight, getCurrentFlight } from './currentFlight';
export { createAvailableFlights } from './dayOfFlights';
