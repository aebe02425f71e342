export { AddTravelId } from './AddTravelId';
