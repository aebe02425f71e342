export type { BoardingPassDetails } from './boardingPassDetails';
export { loadBoardingPasses } from './loadBoardingPasses';
export { prefetchBoardingPasses } from './prefetchBoardingPasses';
export { findTripsToBoard } from './tripsToBoard';
export type { ViewablePasses } from './viewablePasses';
export { addToWallet } from './walletPass';
