export { getSeasonOfPictures } from './getCurrentSeason';
