export { CityBackground, DESTINATION_BACKGROUND_ASPECT_RATIO } from './CityBackground';
