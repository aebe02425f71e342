export * from './boardingPass';
export type { BoardingPassDetails } from './boardingPassDetails';
export * from './screening';
export { findStoredPasses, useBoardingPasses } from './storedPasses';
