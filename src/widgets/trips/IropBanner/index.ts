export { IropBanner } from './IropBanner';
export { IropSheet } from './IropSheet';
