export * from './boardingPassPassengers';
export * from './checkInWindow';
