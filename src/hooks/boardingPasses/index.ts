export type { BoardingPassDetails } from './boardingPassDetails';
export { keepPassesAtHand } from './keepPassesAtHand';
export { loadBoardingPasses } from './loadBoardingPasses';
export { findTripsToBoard } from './tripsToBoard';
export type { ViewablePasses } from './viewablePasses';
export { addToWallet } from './walletPass';
