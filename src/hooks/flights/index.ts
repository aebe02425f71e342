export * from './flightInformation';
export * from './journeys';
export * from './tripStatus';
