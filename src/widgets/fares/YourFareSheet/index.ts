export { YourFareSheet } from './YourFareSheet';
