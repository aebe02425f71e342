export type { BoardingPassDetails } from './boardingPassDetails';
export { prefetchBoardingPasses } from './prefetchBoardingPasses';
export { loadBoardingPasses } from './loadBoardingPasses';
export { findTripsToBoard } from './tripsToBoard';
export type { ViewablePasses } from './viewablePasses';
export { addToWallet } from './walletPass';
