export { getCurrentSeason, getSeasonOfPictures } from './getCurrentSeason';
