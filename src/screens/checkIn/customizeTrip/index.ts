export { CustomizeYourTripScreen } from './CustomizeYourTripScreen';
