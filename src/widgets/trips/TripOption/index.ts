export { TripOption } from './TripOption';
