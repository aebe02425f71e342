export * from './airports';
export * from './markets';
export * from './passengerTypes';
export * from './stations';
