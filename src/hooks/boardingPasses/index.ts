export { getBoardingPasses, getStoredBoardingPasses } from './boardingPass';
export { findStoredPasses, useBoardingPasses } from './storedPasses';
