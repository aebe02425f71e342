export * from './bookingPassenger';
export * from './primaryContact';
export * from './travelDocuments';
