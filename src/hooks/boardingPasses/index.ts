export type { BoardingPassDetails } from './boardingPassDetails';
export { keepPassesAtHand } from './keepPassesAtHand';
export { loadBoardingPasses } from './loadBoardingPasses';
export type { ViewablePasses } from './viewablePasses';
export { addToWallet } from './walletPass';
