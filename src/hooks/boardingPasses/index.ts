export {
  type FoundBoardingPasses,
  getBoardingPasses,
  getStoredBoardingPasses,
  type PassFailure,
} from './boardingPass';
export { findStoredPasses, useBoardingPasses } from './storedPasses';
export { getAppleWalletPass, getGoogleWalletPass } from './walletPass';
