export type { FaresInSheet } from './useYourFareSheet';
export { YourFareSheet } from './YourFareSheet';
