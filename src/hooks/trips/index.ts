export * from './boardingPassPassengers';
export { createCardList } from './cardList';
export * from './checkInWindow';
export * from './flightDetails';
export { getLegStatus, type TripFlightStatus } from './flightStatus';
export { getJourneyInfo, type JourneyInformation, useJourneyInfo } from './journeyInfo';
export * from './journeySegments';
export { findFlightInformation } from './liveFlights';
export { useBooking } from './useBooking';
